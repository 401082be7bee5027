// The action log of the home base: every action that spends or brings resources, until the next
// upload of the player's state takes it along. Training of the same troops in a row is one entry.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/Singleton.h"

namespace Sns {

struct BsInstruction;

class InstructionManager : public Gof::Singleton<InstructionManager> {
 public:
  using ActionDlg = Delegate<void(const std::shared_ptr<BsInstruction>& inst)>;

  void AddBuildOrUpgradeInst(int act, int bid, int blv, int uid, int res, int num);
  void AddResearchInstEx(int act, int bid, int uid, int aid, int blv, int alv, int res, int num);
  void AddAccelerateInstEx(int act, int bid, int uid, int blv, int aid, int alv, int res, int num);
  void AddTrainInstEx(int act, int bid, int uid, int aid, int blv, int alv, int res, int num,
                      bool canAppend);

  void StartTrainArmy(int bid, int uid, int aid, int blv, int alv, int res, int num);

  void AddCollectInstEx(int act, int level, int cid, int uid, int res, int num);
  void AddCollectInst(int level, int cid, int uid, int res, int num);
  void AdReloadInstEx(int act, int level, int cid, int uid, int res, int num);
  void AddSearchInst(int res, int num);
  void AddExchangeInstEx(int act, int gem, int by, int uid, int res, int num);

  void AddInstruction(const std::shared_ptr<BsInstruction>& inst);
  void SetActionDlg(const ActionDlg& dlg) { mActDlg = dlg; }  // called with each new entry
  JsonList Instructions() const;                              // as they are uploaded
  void Clear() { mInsts.clear(); }
  // Clears it, too. The result brings the entries back, for an upload that is refused.
  Action TakeAll();

  // Nothing calls these.
  void AddBuildInst(int bid, int blv, int uid, int res, int num);
  void AddUpgradeInst(int bid, int blv, int uid, int res, int num);
  void AddCancelBuildInst(int bid, int blv, int uid, int res, int num);
  void AddCancelUpgradeInst(int bid, int blv, int uid, int res, int num);
  void CancelTrainArmy(int bid, int uid, int aid, int blv, int alv, int res, int num);
  void FromTrainListToCamp(int bid, int uid, int aid, int blv, int alv, int res, int num);
  void RemoveFromCamp(int bid, int uid, int aid, int blv, int alv, int res, int num);
  void FromCompleteListToCamp(int bid, int uid, int aid, int blv, int alv, int res, int num);
  void FromTrainListToCompleteList(int bid, int uid, int aid, int blv, int alv, int res, int num);
  void RemoveFromCompleteList(int bid, int uid, int aid, int blv, int alv, int res, int num);
  void AddExchangeInst(int gem, int by, int uid, int res, int num);

 private:
  std::vector<std::shared_ptr<BsInstruction>> mInsts;
  ActionDlg mActDlg;
  DESCRIBED(InstructionManager)
};

}  // namespace Sns
