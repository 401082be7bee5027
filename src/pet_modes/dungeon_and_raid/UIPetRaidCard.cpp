/*
 * Draws one stage of the raid map by comparing its level with the level the alliance is fighting
 * now. Init hands the data to the base class and calls RefreshUI, which takes the stage from
 * there, works out the state and passes the boss's picture, name and model to ShowBoss. RefreshUI
 * can be called again without new data, as the map does when the raid changes, because the card
 * keeps its last stage in mData. A click leads on to the boss's description only for the stage
 * that is being fought.
 */
#include "pet_modes/dungeon_and_raid/UIPetRaidCard.h"

#include "config/assets/ZVControlCenterAssets.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetRaidConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/cards/PetModel.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidDesc.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/requests/ServerPetRaidModel.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetRaidCard, ZVTools::ScrollItem) {
  PARTS(txtNum, txtPetLevel, sldProgress, sprIcon, sprAlias, sprAlias02, md3DRoot);
  HANDLERS(OnClick);
}

// The alliance's present stage; none while that is unknown.
static std::shared_ptr<Conf::PetRaidConf> present() {
  // Both the raid data and its present stage may be missing; callers get a null pointer in either
  // case and must test it.
  const auto& raid = PetManager::Instance()->PetRaidData();
  return raid ? raid->CurRaidConf() : nullptr;
}

// The share of health left, from 0 to 1: 300 of 1200 gives 0.25. A total of 0 is raised to 1 so
// that the division holds. The raid data and union_ are dereferenced untested, so RefreshUI calls
// this only after it has checked both.
static float bossHpLeft() {
  const auto& raid = PetManager::Instance()->PetRaidData();
  const int total = std::max(raid->union_->total_hp, 1), left = raid->union_->remain_hp;
  return left >= total ? 1 : float(left) / float(total);
}

void UIPetRaidCard::Init(const Value& data, int index) {
  ScrollItem::Init(data, index);
  RefreshUI();
}

bool UIPetRaidCard::IsOnline() const {
  return mData && present() && mData->level == present()->level;
}

// With the present stage at level 3, level 2 is beaten, 3 is online and 4 is locked. A card
// without a stage, or with the present stage unknown, counts as locked, so nothing is shown as
// open by mistake.
bool UIPetRaidCard::IsLocked() const {
  return !mData || !present() || mData->level > present()->level;
}

void UIPetRaidCard::RefreshUI() {
  // Without a stage in the new data the card goes on with the one it had.
  if (const auto stage = std::dynamic_pointer_cast<Conf::PetRaidConf>(
          mTgtData.as<std::shared_ptr<Conf::PetRaidConf>>())) {
    mData = stage;
  }
  const bool locked = IsLocked(), online = IsOnline();
  txtNum->node().active(!locked);
  txtNum->text(std::to_string(mIndex));
  if (txtPetLevel) {
    const bool shown = mData && QuvData::ZVControlCenterAssets::Instance()->fnPetRaidUiNew >= 1;
    txtPetLevel->node().active(!locked);
    txtPetLevel->text(shown ? fmt::format("(Lv.{})", mData->raid_boss_level) : "");
  }
  if (mData) ShowBoss(locked);
  // Only a beaten stage, neither online nor locked, turns grey. This comes after ShowBoss so that
  // a model made there just now is greyed too.
  const float grey = online || locked ? 0 : 1;
  QuvUIUtility::SetSpriteGray(&node(), grey, true);
  auto* const model = mMdTsf ? mMdTsf->firstBelow<UIQelPet>(true) : nullptr;
  if (model) model->SetGrayScale(grey);
  sldProgress->node().active(online);
  // Being online already proves that the raid data exists, since present() was not null; only
  // union_ is left to test.
  if (!online || !PetManager::Instance()->PetRaidData()->union_) return;
  sldProgress->value(PetManager::Instance()->CalculateBossHpStepVal(bossHpLeft()));
}

void UIPetRaidCard::ShowBoss(bool locked) {
  sprIcon->node().active(locked);
  const auto boss = UIPetRaidDesc::BossOf(*mData);
  if (locked) {
    // A locked stage gives away neither model nor name.
    Clear3dModel();
  } else if (boss && boss->objectID != mLastId) {
    // The model is rebuilt only when the boss changes, so a refresh of the same boss keeps it.
    // Clear3dModel sets mLastId to -1, so the new id has to be stored after it.
    Clear3dModel();
    mLastId = boss->objectID;
    mMdTsf = ShowPetModel(mLastId, md3DRoot);
  }
  // A locked stage goes on even without a boss, because its name must still be emptied and its
  // plates hidden.
  if (!locked && !boss) return;
  const std::string name = boss && !locked ? Conf::LangMappingKeys::GetStringEx(boss->alias) : "";
  QuvUIUtility::SetLabel(&node(), "txtName", name);
  if (boss && sprAlias) {
    sprAlias->picture(boss->alias);
    sprAlias->naturalSize();
  }
  for (const auto& plate : {sprAlias, sprAlias02}) {
    if (plate) plate->node().active(!locked);
  }
}

// Forgetting the id along with the model makes the next ShowBoss build a new one, even for the
// same boss.
void UIPetRaidCard::Clear3dModel() {
  mLastId = -1;
  if (mMdTsf) mMdTsf->destroy();
  mMdTsf = nullptr;
}

void UIPetRaidCard::OnClick() {
  if (!IsOnline()) return;
  // The chosen stage is put into the session before the description opens.
  SnsGameManager::instance()->nPetDungeonCfg = mData;
  UIPetRaidDesc::Open(mData);
}

}  // namespace QelPet
