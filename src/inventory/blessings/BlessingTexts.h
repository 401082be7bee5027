// What windows tell of a blessing.
#pragma once

namespace Conf {
struct BlessingData;
}
struct BlessingItemData;

namespace BlessingTexts {

std::shared_ptr<Conf::BlessingData> rowOf(const BlessingItemData& item);  // none when it is unknown
std::string nameOf(const BlessingItemData& item);
std::string levelOf(const BlessingItemData& item);
std::string effectOf(const BlessingItemData& item);  // at its level

// Columns of the experience table, by level: "LV_" is what a level takes, "LV_EAT_" what a blessing
// of that level gives to the one that takes it in. 0 for levels without a column.
int experience(int quality, const std::string& column, int level);

}  // namespace BlessingTexts
