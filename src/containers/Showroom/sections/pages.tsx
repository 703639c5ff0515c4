/*
 * Tries embedded HTML in three ways: a block of markup with its own css, a page given as a string
 * that talks to the app, and a remote page requested with form data. The first markup is also
 * parsed locally and printed as joined text. Messages and requested addresses from the talking
 * page both end in heard, where the latest replaces the one before.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { LoadingSpinner } from '@/components/Loading';
import { Page, Shelf } from '@/components/Shelf';
import { settings } from '@/config/settings';
import { parseHtml, type HtmlNode } from '@/platform/html';
import { PageFrame } from '@/platform/pageFrame';
import { HtmlBlock } from '@/platform/pageFrame/HtmlBlock';
import { c, font, unit2x } from '@/theme';

export const title = '웹 페이지';

const answer = `<p><b>교환은 7일 안에</b> 신청할 수 있어요.</p>
<details><summary>자세히</summary>개봉한 상품은<br>교환이 어려울 수 있어요.</details>`;

const talking = `<!doctype html><meta name="viewport" content="width=device-width">
<button onclick="sendToApp('안녕하세요')">앱에 말 걸기</button>
<a href="card-app://pay">막히는 주소</a> <a href="${settings.HOME_URL}/policy">열리는 주소</a>`;

/**
 * Walks the tree depth first, so texts come out in document order. A node with non-blank text
 * yields that text trimmed and its children are not visited. A blank or absent value falls through
 * to the children, so an empty leaf adds nothing.
 */
const textsOf = ({ value, children }: HtmlNode): string[] =>
  value?.trim() ? [value.trim()] : children.flatMap(textsOf);

export function Content() {
  const [heard, setHeard] = useState('아직 들은 말이 없어요');
  // Records the address before judging it, so a refused one is displayed too. The prefix test also
  // accepts https.
  const listen = (url: string) => {
    setHeard(url);
    return url.startsWith('http');
  };
  return (
    <Page>
      <Shelf name="HtmlBlock, parseHtml">
        <HtmlBlock
          aria-label="답변"
          html={answer}
          css="body { padding: 4px 12px 12px; background: #f8f8f8; }"
        />
        <Text style={[font.baseR24, c.gray_400]}>{textsOf(parseHtml(answer)).join(' | ')}</Text>
      </Shelf>
      <Shelf name="PageFrame source={{ html }}">
        <PageFrame
          aria-label="말하는 페이지"
          source={{ html: talking }}
          onMessage={setHeard}
          onShouldLoad={listen}
          style={styles.frame}
        />
        <Text style={[font.baseR24, c.gray_400]}>{heard}</Text>
      </Shelf>
      <Shelf name="PageFrame source={{ uri, form }}">
        <PageFrame
          aria-label="보낸 양식"
          source={{ uri: `${settings.HOME_URL}/privacy`, form: 'from=show%20room' }}
          cover={<LoadingSpinner />}
          style={styles.frame}
        />
      </Shelf>
    </Page>
  );
}

const styles = StyleSheet.create({ frame: { height: unit2x(140) } });
