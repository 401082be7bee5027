/*
 * Reads rows of key and value, keeps the numeric ones as switches and refills the views already
 * handed out. ParseServerConf does this at each load; once loading is complete, the socket link
 * and the login screen are told, if they exist. The values of the chosen server are a separate
 * list, which loading the table leaves alone.
 */
#include "config/core/GameSettingsConfManager.h"

#include "boot/login/LoginModeEx.h"
#include "net/link/SocketMessageCenter.h"

namespace Conf {

DESCRIBE(GameSettingsConfManager, Conf::AConf) {}

void GameSettingsConfManager::ParseServerConf(const std::string& bts) {
  mCfgs = ReadRows<DataCfg>(DecodeRows(bts));
  CachedToggles();
  // Callers may still hold these records, so the new values are copied into them field by field;
  // putting a new record in the map would leave those callers with the old values.
  for (const auto& [type, view] : mCachedCfgs) {
    const std::shared_ptr<void> fresh = NewView(*type);
    for (const Field& field : type->fields) field.set(view.get(), field.get(fresh.get()));
  }
}

void GameSettingsConfManager::OnLoadAssetsComplete() {
  BaseConf::OnLoadAssetsComplete();
  InitSocketEvents();
  InitVersion();
}

bool GameSettingsConfManager::HasToggle(const std::string& key) { return mCachedToggles.get(key); }

std::shared_ptr<GameSettingsConfManager::DataCfg> GameSettingsConfManager::GetDataCfg(
    const std::string& key) {
  return Find<&DataCfg::key>(mCfgs, key);
}

void GameSettingsConfManager::AddRuntimeConfig(const std::string& key, int value) {
  std::shared_ptr<DataCfg> row = GetRuntimeConfig(key);
  // A key has one row at most: adding "hasEWar" with 1 and later with 0 changes the same row, and
  // HasRuntimeConf then says false.
  if (!row) mRuntimeSettings.push_back(row = std::make_shared<DataCfg>(DataCfg{key, ""}));
  row->val = std::to_string(value);
}

std::shared_ptr<GameSettingsConfManager::DataCfg> GameSettingsConfManager::GetRuntimeConfig(
    const std::string& key) {
  return Find<&DataCfg::key>(mRuntimeSettings, key);
}

bool GameSettingsConfManager::HasRuntimeConf(const std::string& key) {
  const std::shared_ptr<DataCfg> row = GetRuntimeConfig(key);
  return row && row->IntVal() > 0;
}

std::shared_ptr<void> GameSettingsConfManager::ViewOf(const Type& type) {
  // A reference to the slot in the map, so the new view is stored by assigning it. A view made
  // before the table has loaded is filled by the next ParseServerConf.
  std::shared_ptr<void>& view = mCachedCfgs[&type];
  if (!view) view = NewView(type);
  return view;
}

std::shared_ptr<void> GameSettingsConfManager::NewView(const Type& type) {
  return MakeView(type, [this](const std::string& key) {
    const std::shared_ptr<DataCfg> row = GetDataCfg(key);
    return row ? row->val : "";
  });
}

void GameSettingsConfManager::CachedToggles() {
  mCachedToggles.clear();
  for (const std::shared_ptr<DataCfg>& row : mCfgs) {
    int value = 0;
    // "3" switches a key on, "0" and "-1" switch it off, and text that is no number makes no
    // entry, which HasToggle reports as off. If a key comes twice, the later number wins.
    if (text::parse(row->val, value)) mCachedToggles[row->key] = value > 0;
  }
}

void GameSettingsConfManager::InitSocketEvents() {
  if (SocketMessageCenter* link = SocketMessageCenter::instance()) link->GameDataLoaded();
}

void GameSettingsConfManager::InitVersion() {
  if (LoginModeEx* login = LoginModeEx::sInstance()) login->SetVersion(true);
}

DESCRIBE(GameSettingsConfManager::DataCfg) { FIELDS(key, val); }

int GameSettingsConfManager::DataCfg::IntVal() const {
  int value = 0;
  return text::parse(val, value) ? value : 0;
}

DESCRIBE(GameSettingsConfManager::SwitchBranch) { FIELDS(branch); }

}  // namespace Conf
