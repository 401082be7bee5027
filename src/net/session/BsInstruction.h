// Entries of the action log: what the player did and what it cost. Their fields are the keys of the
// JSON that the backend gets. `action` is of StatisticsLog::USE_RESOURCE_WHERE_LIST, `type` a
// Resource, bid and uid name a building by kind and by itself.
#pragma once

namespace Sns {

struct BsInstruction {
  int action = 0, type = 0, amount = 0;
  int ts = 0;  // server time
  std::string cat;

  explicit BsInstruction(std::string category = "") : cat(std::move(category)) {}
  virtual ~BsInstruction() = default;
  DESCRIBED(BsInstruction)
};

struct BuildOrUpradeInstruction : BsInstruction {
  int bid = 3, uid = 0, blv = -1;
  BuildOrUpradeInstruction() : BsInstruction("build") {}
  DESCRIBED(BuildOrUpradeInstruction)
};

// aid and alv: the troop or research, and its level.
struct AccelerateInstruction : BsInstruction {
  int bid = -1, aid = -1, uid = -1, blv = -1, alv = -1;
  AccelerateInstruction() : BsInstruction("acc") {}
  DESCRIBED(AccelerateInstruction)
};

struct TrainInstruction : BsInstruction {
  int bid = 3, aid = 203, blv = -1, alv = -1, uid = -1, repeat = 1;
  TrainInstruction() : BsInstruction("train") {}

  // Further troops of the same kind may join this entry.
  bool CanAppend() const { return can_append; }
  void CanAppend(bool append) { can_append = append; }

 private:
  bool can_append = true;
  DESCRIBED(TrainInstruction)
};

struct ResearchInstruction : BsInstruction {
  int bid = 3, aid = 203, uid = -1, blv = -1, alv = -1;
  ResearchInstruction() : BsInstruction("research") {}
  DESCRIBED(ResearchInstruction)
};

struct CollectInstruction : BsInstruction {
  int bid = 3, uid = 0, level = -1;
  CollectInstruction() : BsInstruction("collect") {}
  DESCRIBED(CollectInstruction)
};

struct ReloadInstruction : BsInstruction {
  int bid = 3, uid = 0, level = -1;
  ReloadInstruction() : BsInstruction("reload") {}
  DESCRIBED(ReloadInstruction)
};

struct SearchInstruction : BsInstruction {
  SearchInstruction() : BsInstruction("search") {}
  DESCRIBED(SearchInstruction)
};

struct ExchangeInstruction : BsInstruction {
  int gem = 0;         // paid
  int subAction = 17;  // for which action
  int by = 3, uid = 0;
  ExchangeInstruction() : BsInstruction("exchange") {}
  DESCRIBED(ExchangeInstruction)
};

}  // namespace Sns
