/*
 * Answers single settings by key and gathers groups of them into typed views. There are two
 * sources, the rows of the table and those of a server reply, and ViewOf works on whichever rows
 * and views it is given. It builds a view at the first request and then returns the same one until
 * the views are emptied. Numbers asked for by key are parsed at the first request and kept in
 * their row, where SetConfField can replace them.
 */
#include "config/core/GameplayConfManager.h"

#include "boot/start/ServerConfig.h"
#include "game/objects/QELObjectID.h"
#include "net/requests/AssetsHelper.h"

namespace Conf {

DESCRIBE(GameplayConfManager, Conf::AConf) {}

void GameplayConfManager::Init() {
  BaseConf::Init();
  // A view holds copies of the settings, so it has to be dropped for ViewOf to build one from
  // newer rows. A caller that still holds the old view keeps its old values.
  mCachedCfgs.clear();
}

void GameplayConfManager::ParseServerConf(const std::string& bts) {
  mCfgs = ReadRows<DataCfg>(DecodeRows(bts));
}

int GameplayConfManager::GetConfField(const std::string& key) {
  const std::shared_ptr<DataCfg> row = GetDataCfg(key, mCfgs);
  if (!row) return 0;
  // cUnsetVal marks a number that has not been parsed yet. With data "25" the first call stores 25
  // in the row, and later calls return it without parsing.
  if (row->cacheVal == cUnsetVal && !text::parse(row->data, row->cacheVal))
    Log::error("Can not parse int with {}, the value of {}", row->data, key);
  return row->cacheVal;
}

std::string GameplayConfManager::GetFieldVal(const std::string& key) {
  const std::shared_ptr<DataCfg> row = GetDataCfg(key, mCfgs);
  return row ? row->data : "";
}

void GameplayConfManager::SetConfField(const std::string& key, int value) {
  // Changes the number alone: GetFieldVal and the views still give the text from the table. An
  // unknown key is ignored, and reading the table anew makes new rows without the change.
  if (const std::shared_ptr<DataCfg> row = GetDataCfg(key, mCfgs)) row->cacheVal = value;
}

std::shared_ptr<GameplayConfManager::DataCfg> GameplayConfManager::GetDataCfg(
    const std::string& key, const Rows<DataCfg>& rows) {
  return Find<&DataCfg::key>(rows, key);
}

void GameplayConfManager::SetGlobalConfigs(const JsonMap& reply) {
  mSrcGlobalCfgs.clear();
  // These views were built from the previous reply, so they must go together with its rows.
  mCachedGlobalCfgs.clear();
  RowsChanged();
  for (const auto& [key, value] : reply) {
    // An entry without a value makes no row, so a lookup treats it like a key that the reply does
    // not have.
    if (!value.isNone())
      mSrcGlobalCfgs.push_back(std::make_shared<DataCfg>(DataCfg{key, value.text()}));
  }
}

bool GameplayConfManager::AutoAdjustSearchPosInReplay() {
  const auto conf = GetConfig<AdjustInReplayConf>();
  return conf && conf->AutoAdjustSearchPosInReplay > 0;
}

float GameplayConfManager::MiniDiffDistanceInReplay() {
  const auto conf = GetConfig<AdjustInReplayConf>();
  return conf ? conf->MiniDiffDistance() : 0;
}

std::shared_ptr<void> GameplayConfManager::ViewOf(const Type& type, const Rows<DataCfg>& rows,
                                                  Views& views) {
  // Nothing is stored while there are no rows; otherwise a view of empty values would be kept and
  // returned even after the rows have come.
  if (rows.empty()) return nullptr;
  std::shared_ptr<void>& view = views[&type];
  if (!view) {
    view = MakeView(type, [&](const std::string& key) {
      const std::shared_ptr<DataCfg> row = GetDataCfg(key, rows);
      return row ? row->data : "";
    });
  }
  return view;
}

DESCRIBE(GameplayConfManager::DataCfg) { FIELDS(key, data, cacheVal); }

DESCRIBE(GameplayConfManager::GameCfg) { FIELDS(cnf_gameplay); }

DESCRIBE(GameplayConfManager::AdjustInReplayConf) {
  FIELDS(AutoAdjustSearchPosInReplay, AutoAdjustMiniDiffInReplay);
}

DESCRIBE(GameplayConfManager::BaiduData) { FIELDS(baidu_restart, baidu_restart_ex); }

bool GameplayConfManager::BaiduData::MultiAccount() const {
  // Asks for equality, so a later version does not count.
  return AssetsHelper::Instance()->SvConfig()->platformCf.bundleVersion == baidu_restart_ex;
}

DESCRIBE(GameplayConfManager::EmpireLimitedData) {
  FIELDS(union_join_limit_town, union_join_old_limit, union_join_other_limit,
         union_weekly_join_limit);
}

DESCRIBE(GameplayConfManager::FixedBattleConf) { FIELDS(checkStrikeBack); }

DESCRIBE(GameplayConfManager::BuildAccTimeConf) { FIELDS(upgrade_acc_codes); }

const std::vector<std::string>& GameplayConfManager_BuildAccTimeConf::ItemCodes() const {
  return mItemCodes.get([this] { return wordsOf(upgrade_acc_codes); });
}

DESCRIBE(GameplayConfManager::NoRollback) { FIELDS(noRollbackTypes); }

// The setting lists the exceptions: a type that it does not name can be rolled back, and with an
// empty setting that holds for all of them. An unknown word is logged and skipped, while the words
// after it still count.
bool GameplayConfManager_NoRollback::IsTypeCanRollback(QELObjectID id) const {
  const std::vector<QELObjectID>& types = mTypes.get([this] {
    std::vector<QELObjectID> ids;
    for (const std::string& word : wordsOf(noRollbackTypes)) {
      int number = 0;
      if (enumOf<QELObjectID>().parse(word, number)) {
        ids.push_back(static_cast<QELObjectID>(number));
      } else {
        Log::warning("The setting noRollbackTypes names the unknown object {}", word);
      }
    }
    return ids;
  });
  return std::ranges::count(types, id) == 0;
}

DESCRIBE(GameplayConfManager::NormalConfig) {
  FIELDS(unionMaxLevel, ChatTownLvLimit, VipShipLimitVipLv, LimitChatNumber, change_name_charge,
         open_change_name, open_player_avatar);
}

// A missing or unreadable number leaves its feature open.
int GameplayConfManager_NormalConfig::avatarInfo(int place) const {
  const std::vector<int>& numbers = mAvatarInfo.get([this] {
    // Starts with three ones, which the words then overwrite by position: "0|x|5|7" gives 0, 1 and
    // 5, as "x" is no number and the fourth word has no place.
    std::vector<int> found(3, 1);
    const std::vector<std::string> words = text::split(open_player_avatar, '|');
    for (std::size_t i = 0; i < std::min(words.size(), found.size()); ++i) {
      text::parse(words[i], found[i]);
    }
    return found;
  });
  // The place must be 0, 1 or 2, since the list has exactly three numbers.
  return numbers[place];
}

DESCRIBE(GameplayConfManager::SwitchBranch) { FIELDS(branch); }

}  // namespace Conf
