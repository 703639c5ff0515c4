/*
 * Shows three ways of styling parts of a text: tags written into the string, patterns found by a
 * parser, and a separate style for numbers. The parser settings are built from the navigation
 * object, which is why this section needs the hook. One sample leaves a tag unclosed on purpose.
 */
import { useNavigation } from '@react-navigation/native';
import { getPropsForParsedText, ParsedText, RichText, TextWithNumberFont } from '@/components/RichText';
import { Page, Shelf } from '@/components/Shelf';
import { c, font, line2x } from '@/theme';

export const title = '글';

/**
 * Later entries win, so `line2x(22)` overrides a line height set by the font.
 */
const body = [font.baseR28, line2x(22), c.black3];

export function Content() {
  const navigation = useNavigation();
  return (
    <Page>
      <Shelf name="RichText">
        <RichText
          style={body}
          text="[[color=#23b3ff]][[fontWeight=bold]]봄 웜 라이트[[/fontWeight]](밝고 따뜻한 색)[[/color]]이 잘 어울려요. [[color=#F917F9]]좋아할 매칭템[[/color]]을 만나 보세요."
        />
        <RichText style={body} text="닫히지 않은 [[color=red]]표시는 그대로 보여요." />
      </Shelf>
      <Shelf name="ParsedText parse={getPropsForParsedText(navigation)}">
        <ParsedText style={body} parse={getPropsForParsedText(navigation)}>
          @소연 님이 알려 준 www.quorvel.example/tip에서 봤어요. (https://quorvel.example/?a=1,2).
        </ParsedText>
      </Shelf>
      <Shelf name="TextWithNumberFont">
        <TextWithNumberFont style={body} styleForNumber={[font.numberB28, c.primary_pink]}>
          리뷰 1,204개 · 2026.05.03
        </TextWithNumberFont>
      </Shelf>
    </Page>
  );
}
