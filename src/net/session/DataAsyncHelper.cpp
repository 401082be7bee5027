/*
 * Compares each new entry of the action log with loaded rules and asks the session to save on a
 * match. Init loads the rules and hooks into InstructionManager; before that, CheckCmd does
 * nothing.
 */
#include "net/session/DataAsyncHelper.h"

#include "engine/store/Resources.h"
#include "net/session/BsInstruction.h"
#include "net/session/InstructionManager.h"
#include "net/session/SnsGameManager.h"

namespace ZVTools {

DESCRIBE(DataAsyncConf) { FIELDS(cmd, res, num); }

DESCRIBE(DataAsyncAssets, DataAsset) { FIELDS(cmds); }

DESCRIBE(DataAsyncHelper) {}

void DataAsyncHelper::Init() {
  if (mAssets) return;
  mAssets = Resources::load<DataAsyncAssets>("DataAsyncAssets");
  // Takes the place of a delegate set before, as the log keeps only one.
  Sns::InstructionManager::Instance()->SetActionDlg({this, &DataAsyncHelper::OnInstanceReceived});
}

void DataAsyncHelper::OnInstanceReceived(const std::shared_ptr<Sns::BsInstruction>& record) {
  CheckCmd(StatisticsLog::USE_RESOURCE_WHERE_LIST{record->action}, Resource{record->type},
           record->amount);
}

void DataAsyncHelper::CheckCmd(StatisticsLog::USE_RESOURCE_WHERE_LIST c, Resource r, int n) {
  if (!mAssets) return;
  // One rule is enough. With num 100, amounts of 100 and 250 match, 99 does not.
  const bool matches = std::ranges::any_of(mAssets->cmds, [&](const DataAsyncConf& rule) {
    return rule.cmd == c && rule.res == r && rule.num <= n;
  });
  if (!matches) return;
  if (SnsGameManager* session = SnsGameManager::instance()) session->NeedSaveMapData();
}

}  // namespace ZVTools
