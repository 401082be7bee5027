// A card that stands for a place in a line-up, a pet, a challenge or a stage, whichever it is
// given.
#pragma once

#include "engine/object/Component.h"
#include "pets/collection/PetItem.h"

class Image;
class Label;

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

namespace QelPet {
struct PetItemConf;
}  // namespace QelPet

namespace QelPet {

class UIPetCard;

struct IPetCardLister {
  virtual ~IPetCardLister() = default;
  virtual void OnPetCardClick(UIPetCard* card) = 0;
  DESCRIBED(IPetCardLister)
};

class UIPetCard : public Component {
 public:
  PetItem_EmbattleMode emMode = PetItem_EmbattleMode::None;
  Ref<Image> sprAlias, sprIcon, sprOrder;
  Ref<Label> txtLevel;
  bool has3dMode = false;
  Ref<Image> sprStar;
  bool showOrder = false, showIcon = false;
  bool forceMoqi = false, forceMoshen = false;

  virtual void SetData(const Value& data);
  virtual void OnClick();

  const Value& Data() const { return mData; }
  bool IsChallengeLocked() const { return mIsChallengeLocked; }
  void SetCardLister(IPetCardLister* listener) { mLister = listener; }
  void ClearData();
  void SetModel3D();
  void SetIcon();
  void ClearIcon();
  void SetAliasNameEx();
  void SetAliasName(int petObjectId);
  void SetAliasName(const PetItemConf& row);
  void WriteName(const std::string& key);  // of a text; empty for none
  void SetOrder();
  void SetOrderFlag(bool show);
  void SetChallengeStatus();
  void SetMasterChallengeStatus();
  int Pid() const;

 protected:
  void CheckChallengeLocked();
  void CheckStageLocked();

  Value mData;
  bool mIsChallengeLocked = false;
  IPetCardLister* mLister = nullptr;
  Ref<Node> mMdTsf;
  DESCRIBED(UIPetCard)
};

}  // namespace QelPet
