// Times as texts, levels by experience, and what gems replace. Prices come out of tables that the
// server sends; the home base charges them at once, so each rounding is part of the game's rules.
// What the server program reckons, too, stands in game/rules/.
#include "config/buildings/RobResourceLimitConfManager.h"
#include "config/modes/FormulaConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Clock.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/rules/Levels.h"
#include "game/rules/Prices.h"
#include "l10n/LangMappingKeys.h"

using Conf::FormulaConfManager;
using Conf::LangMappingKeys;
using rules::unpayable, rules::wholeGems;

namespace {

// The trailing underscore keeps these factors apart from the parameters day, hour and minute,
// which would otherwise hide them inside ConvertToSec.
constexpr int day_ = 86400, hour_ = 3600, minute_ = 60;

// The player's record keeps the price that was worked out last.
int noted(int gems) {
  // Without a player manager the note is left out and the price still goes back to the caller.
  if (const auto players = PlayerManager::instance()) players->Player->SetChangeToGem(gems);
  return gems;
}

// Gives the first row of a price table, or null after a log entry when the table is empty or its
// first row is unset; callers turn null into unpayable. The table keeps the row, so the pointer
// must not outlive it.
template <class T>
const T* firstOf(const Conf::Rows<T>& rows, std::string_view table) {
  if (!rows.empty() && rows.front()) return rows.front().get();
  Log::error("no price: the table {} of the formulas is empty", table);
  return nullptr;
}

// The ratio starts at 1, so match costs stay as tabled until sMatchRatio(int) sets another.
struct MatchRatio {
  int value = 1;
};
Static<MatchRatio> matchRatio_;

}  // namespace

// The parts need not be normalised: 1 hour and 90 minutes give 9000.
int QELUtility::ConvertToSec(int day, int hour, int minute, int second) {
  return day * day_ + hour * hour_ + minute * minute_ + second;
}

// Shows at most two units, the largest that are not zero. Zero parts are skipped and do not count,
// so 1 day, 0 hours, 5 minutes and 9 seconds reads as days and minutes. If all four are zero, the
// text is IRT_NONE.
std::string QELUtility::ConvertToString(int day, int hour, int minute, int second) {
  std::string text;
  int parts = 0;
  const auto add = [&](int number, const std::string& unit) {
    if (number == 0) return;
    text += std::to_string(number) + unit;
    ++parts;
  };
  add(day, LangMappingKeys::HM_DAY());
  add(hour, LangMappingKeys::HM_HOUR());
  // Day and hour need no such check, as together they make two parts at most.
  if (parts < 2) add(minute, LangMappingKeys::HM_MINUTE());
  if (parts < 2) add(second, LangMappingKeys::HM_SECOND());
  // In some languages a unit ends with the blank before the next part.
  return parts > 0 ? text::trim(text) : LangMappingKeys::IRT_NONE();
}

// Splits the seconds for the overload above: 90061 becomes 1, 1, 1, 1 and shows day and hour. Zero
// gives an empty text here, not IRT_NONE.
std::string QELUtility::ConvertToString(int sec) {
  if (sec <= 0) return "";
  return ConvertToString(sec / day_, sec % day_ / hour_, sec % hour_ / minute_, sec % minute_);
}

// Whole days drop out, so 90061 reads 01:01:01. Unlike ConvertToString, zero still gives a text,
// 00:00:00.
std::string QELUtility::ConvertToStringShort(int sec) {
  if (sec < 0) return "";
  return fmt::format("{:02}:{:02}:{:02}", sec % day_ / hour_, sec % hour_ / minute_, sec % minute_);
}

std::string QELUtility::ConvertUnixTimestamp(int time, const std::string& fmt) {
  return Clock::localDate(time, LangMappingKeys::GetStringEx(fmt));
}

int QELUtility::PlayerExp2Level(int exp, float& ratio) { return rules::levelOf(exp, ratio); }

int QELUtility::PlayerExp2Level(int exp) { return rules::levelOf(exp); }

// The division and multiplication by 10 round up to a full ten: level 1 gives 23, hence 30.
int QELUtility::CalcExp(int level) {
  const auto lv = static_cast<float>(level);
  return num::toInt(std::ceil((num::pow(lv, 1.8f) * 3 + 2 * lv + 18) / 10) * 10);
}

// Adds the steps below the given level: level 3 needs 30 + 40 = 70, level 1 or less needs 0.
int QELUtility::TotalExpFromlv1(int level) {
  int total = 0;
  for (int lv = 1; lv < level; ++lv) total += CalcExp(lv);
  return total;
}

int QELUtility::CalcHeroExp(int level) {
  const auto lv = static_cast<float>(level);
  return num::toInt(std::ceil((num::pow(lv, 2.1f) * 1.4f + 3 * lv) * 2));
}

// curExp counts within the current level, so it shortens the first step alone. The comparison is
// strict: at level 1 with 4 of 9 points, 5 more stay at level 1, while 6 reach level 2 with 1 left
// over.
int QELUtility::CalcHeroLevel(int curLv, int curExp, int addExp) {
  int need = CalcHeroExp(curLv) - curExp;
  while (need < addExp) {
    ++curLv;
    addExp -= need;
    need = CalcHeroExp(curLv);
  }
  return curLv;
}

// Just the share from the cost is rounded down: cost 8000 at level 3 gives 1 + 30 = 31.
int QELUtility::BuildingUpgradeExp(int level, int cost) {
  return num::toInt(std::floor(cost * 1.3f / 8000)) + 10 * level;
}

int QELUtility::GetEmpireCapacity(int empireLevel) { return 2 * empireLevel + 30; }

// The rows must stand with falling thresholds. With thresholds 3600 and 0, 5000 seconds are split
// into 1400 for the first row and 3600 for the second. A negative time returns before noted(), so
// the record keeps its former price.
int QELUtility::ConvertTimeToGem(int sec) {
  if (sec < 0) {
    ZVTools::ZVGdb::E("error: ConvertTimeToGem sec is smaller than 0!");
    return 0;
  }
  // Each row prices what the rows before it have left above its own threshold.
  const float coefficient = FormulaConfManager::Instance()->TownCenterResCoefficient();
  int gems = 0, rest = sec;
  for (const auto& row : FormulaConfManager::Instance()->cnf_times) {
    const int threshold = num::toInt(row->mass);
    if (rest <= threshold) continue;
    // Rounding up row by row makes a started step cost as much as a whole one.
    const float steps = std::ceil((rest - threshold) / row->amount * row->factor);
    // The row's price is made whole before the town centre's coefficient and again after it;
    // joining the two roundings could change the price.
    const int more = wholeGems(coefficient * wholeGems(row->main_coefficient * steps));
    // The sum is formed in double, so it cannot overflow an int before wholeGems takes it.
    gems = wholeGems(double(gems) + more);
    rest = threshold;
  }
  return noted(gems);
}

// Charges started blocks of three minutes: 181 seconds count as 2. This price is not noted in the
// player's record.
int QELUtility::ConvertTrainTimeToGem(int sec) {
  const auto* row = firstOf(FormulaConfManager::Instance()->cnf_reses, "cnf_reses");
  return row ? wholeGems(row->main_coefficient * std::ceil(sec / 180.0f)) : unpayable;
}

// Up to 30 seconds cost 1 gem and up to 60 cost 2, without a look at the table. Beyond that,
// started minutes plus one are charged: 61 seconds count as 2 + 1 = 3 times the coefficient.
int QELUtility::ConvertTrainTimeToGemEx(int sec) {
  if (sec < 31) return 1;
  if (sec < 61) return 2;
  const auto* row = firstOf(FormulaConfManager::Instance()->cnf_reses, "cnf_reses");
  return row ? wholeGems(row->main_coefficient * (std::ceil(sec / 60.0f) + 1)) : unpayable;
}

int QELUtility::ConvertResourceToGem(int num) {
  const auto* row = firstOf(FormulaConfManager::Instance()->cnf_reses, "cnf_reses");
  if (!row) return unpayable;
  const float townFactor = FormulaConfManager::Instance()->TownCenterResCoefficient();
  return noted(rules::gemsForGoldOrFood(*row, townFactor, num));
}

// Iron has its own table and takes no town centre coefficient. Without a row, unpayable is
// returned and not noted.
int QELUtility::ConvertResourceIronToGem(int num) {
  const auto* row = firstOf(FormulaConfManager::Instance()->cnf_irons, "cnf_irons");
  return row ? noted(rules::gemsForIron(*row, num)) : unpayable;
}

// A level outside the table, negative ones included, pays the last price, 1100. Level 3 with ratio
// 2 costs 100 * 2 = 200.
int QELUtility::GetMatchCost(int townCenterLevel) {
  static constexpr int cTownCosts[] = {0, 10, 50, 100, 150, 300, 450, 600, 750, 850, 1000, 1100};
  const bool known = townCenterLevel >= 0 && townCenterLevel < int(std::size(cTownCosts));
  const int cost = known ? cTownCosts[townCenterLevel] : std::end(cTownCosts)[-1];
  return num::toInt(double(cost) * sMatchRatio());
}

int QELUtility::sMatchRatio() { return matchRatio_->value; }

void QELUtility::sMatchRatio(int ratio) { matchRatio_->value = ratio; }

// Levels 1 to 11 have a price; outside that range the answer is 0, not the last price as in
// GetMatchCost.
int QELUtility::Price4VipLevel(int level) {
  static constexpr int prices[] = {0,    6,    50,    100,   500,   1000,
                                   2000, 5000, 10000, 30000, 60000, 100000};
  return level > 0 && level < int(std::size(prices)) ? prices[level] : 0;
}

int QELUtility::GetTotalRobMaxCount(int townCenterLevel) {
  return Conf::RobResourceLimitConfManager::Instance()->GetGarageMaxCount(townCenterLevel);
}

int QELUtility::GetCollectorRobMaxCount(int townCenterLevel) {
  return Conf::RobResourceLimitConfManager::Instance()->GetCollectorMaxCount(townCenterLevel);
}
