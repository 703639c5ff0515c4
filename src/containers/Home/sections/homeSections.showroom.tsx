/*
 * A showroom page that puts three home sections on shelves. The banner needs no data and shows at
 * once, while the other two wait for one query for recommended cosmetics and share its result.
 * Refreshing the recommendation therefore also changes the cosmetics under the sample campaign.
 */
import { useQuery } from '@tanstack/react-query';
import { Box } from '@/components/HomeBlock';
import { Page, Shelf } from '@/components/Shelf';
import { getRefreshHomeLikeGoods } from '@/entities/cosmetic/recommendations';
import { RecommendedCosmetics } from '@/entities/cosmetic/RecommendedCosmetics';
import { getHomeTrendContentUri } from '@/store/urls/content';
import { MarketingCosmetics } from './campaigns';
import { CosmeticMatchingBanner } from './CosmeticMatchingBanner';

export const title = '홈 섹션';

/**
 * Lacks the cosmetics that the section requires; they are added from the query's result where it
 * is drawn.
 */
const campaign = {
  id: 1,
  tip: '에디터 픽',
  title: '찜한 제품과 닮은\n요즘 인기템',
  subTitle: '이번 주에 많이 찾았어요',
  image: { uri: getHomeTrendContentUri('801.jpg') },
  navigationParams: { link: 'trendDetail', trendId: 801 },
};

/** The sections that the server's lists have no place for at present. */
export function Content() {
  const { data: item, refetch } = useQuery({
    queryKey: ['showroom', 'recommendation'],
    // React Query does not accept undefined as a query's data, so a missing recommendation becomes
    // null. The check on item below then leaves out both shelves.
    queryFn: async () => (await getRefreshHomeLikeGoods()) ?? null,
  });
  return (
    <Page>
      <Shelf name="CosmeticMatchingBanner" isWide>
        <Box>
          <CosmeticMatchingBanner />
        </Box>
      </Shelf>
      {item && (
        <>
          <Shelf name="RecommendedCosmetics" isWide>
            <Box>
              <RecommendedCosmetics
                {...item.content}
                refreshInfo={item.refresh}
                onChangeContent={async () => {
                  // Awaited so that the section's callback ends only after the new data has come
                  // or the request has failed. By default refetch does not throw on failure, and
                  // the earlier item stays in place.
                  await refetch();
                }}
              />
            </Box>
          </Shelf>
          <Shelf name="MarketingCosmetics" isWide>
            <Box>
              <MarketingCosmetics
                marketingCosmetics={[{ ...campaign, cosmetics: item.content.cosmetics.slice(0, 2) }]}
              />
            </Box>
          </Shelf>
        </>
      )}
    </Page>
  );
}
