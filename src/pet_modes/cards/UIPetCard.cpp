/*
 * Draws one card from whatever record it holds: a pet, a dungeon challenge or a stage. SetData
 * stores the record and works out the lock for challenges and stages, Pid turns any of them into
 * an object id, and the icon, name and model are all looked up from that id. Call SetData before
 * SetModel3D, and SetChallengeStatus after both, as it greys the model too.
 */
#include "pet_modes/cards/UIPetCard.h"

#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetDungeonConf.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetStageConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/cards/PetModel.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(IPetCardLister) {}

DESCRIBE(UIPetCard, Component) {
  PARTS(emMode, sprAlias, sprIcon, sprOrder, txtLevel, has3dMode, sprStar, showOrder, showIcon,
        forceMoqi, forceMoshen);
  HANDLERS(OnClick);
}

template <class T>
static std::shared_ptr<T> dataAs(const Value& data) {
  return data.as<std::shared_ptr<T>>();
}

// Goes from the object id to the pet's row and by its pet_id to the item row; null if either is
// missing.
static std::shared_ptr<PetItemConf> itemRow(int petObjectId) {
  const auto pet = Conf::PetConfManager::Instance()->GetConf(petObjectId, false);
  if (!pet) return nullptr;
  return std::dynamic_pointer_cast<PetItemConf>(
      Conf::PetItemConfManager::Instance()->GetPetItemConf(pet->pet_id));
}

void UIPetCard::SetData(const Value& data) {
  // The old model goes at once, because SetModel3D builds none while mMdTsf is set. Setting equal
  // data keeps the model.
  if (mData != data && mMdTsf) mMdTsf->destroyNow();
  mData = data;
  // A battle may have opened the same stage since.
  if (dataAs<Conf::PetDungeonConf>(mData)) CheckChallengeLocked();
  if (dataAs<Conf::PetStageConf>(mData)) CheckStageLocked();
}

void UIPetCard::OnClick() {
  if (mLister) mLister->OnPetCardClick(this);
}

void UIPetCard::ClearData() {
  if (mMdTsf) mMdTsf->destroy();
  if (sprAlias) sprAlias->node().active(false);
  if (txtLevel) {
    txtLevel->text("");
    txtLevel->node().active(false);
  }
  WriteName("");
  ClearIcon();
  mData = {};
}

void UIPetCard::SetModel3D() {
  // Icon and name come before the test below, so cards without a 3D model get them too.
  SetIcon();
  SetAliasNameEx();
  // The test for empty data matters: Pid gives a fallback id even for an empty card, which would
  // then get a model.
  if (!has3dMode || mMdTsf || mData.isNone()) return;
  const auto pet = dataAs<PetItem>(mData);
  if (pet && txtLevel) {
    txtLevel->text(fmt::format("Lv.{}", pet->pet_level));
    txtLevel->node().active(true);
  }
  if (Pid() == -1) return;
  mMdTsf = ShowPetModel(Pid(), &node());
  SetOrder();
}

void UIPetCard::SetIcon() {
  if (!showIcon || !sprIcon) return;
  const auto row = itemRow(Pid());
  if (!row) return;
  const auto pet = dataAs<PetItem>(mData);
  // forceMoshen wins over forceMoqi, and either wins over the pet's own state: with forceMoqi
  // alone, a pet that is moshen still gets the plain sprite.
  const bool moshen = forceMoshen || (!forceMoqi && pet && pet->IsMoshen());
  sprIcon->picture(moshen ? row->moshen_sprite : row->sprite);
  sprIcon->naturalSize();
  sprIcon->node().active(true);
}

void UIPetCard::ClearIcon() {
  if (sprIcon) sprIcon->node().active(false);
}

void UIPetCard::SetAliasNameEx() { SetAliasName(Pid()); }

void UIPetCard::SetAliasName(int petObjectId) {
  if (petObjectId == -1) return;
  if (const auto row = itemRow(petObjectId)) SetAliasName(*row);
}

void UIPetCard::WriteName(const std::string& key) {
  // An empty key blanks the label without a lookup, which is how ClearData removes the name.
  const std::string name = key.empty() ? "" : Conf::LangMappingKeys::GetStringEx(key);
  QuvUIUtility::SetLabel(&node(), "txtName", name);
}

void UIPetCard::SetAliasName(const PetItemConf& row) {
  WriteName(row.name);
  if (!sprAlias) return;
  sprAlias->picture(row.alias_name);
  sprAlias->node().active(true);
}

void UIPetCard::SetOrder() {
  if (sprOrder) sprOrder->node().active(showOrder);
}

void UIPetCard::SetOrderFlag(bool show) {
  showOrder = show;
  SetOrder();
}

void UIPetCard::SetChallengeStatus() {
  const float grey = mIsChallengeLocked ? 1 : 0;
  QuvUIUtility::SetSpriteGray(&node(), grey, false);
  // The model is greyed by its own call, and only if it exists already.
  if (auto* const pet = mMdTsf ? mMdTsf->get<UIQelPet>() : nullptr) pet->SetGrayScale(grey);
}

void UIPetCard::SetMasterChallengeStatus() {
  const auto dungeon = dataAs<Conf::PetDungeonConf>(mData);
  if (!dungeon || dungeon->challenge_mode != Conf::ChallengeMode::Master) return;
  // Only hides the card; a master challenge that is open again isn't shown by this method.
  if (mIsChallengeLocked) node().active(false);
}

// A dungeon gives its first pet, a stage the pet its master dungeon requires, and a pet its own
// row. Anything without an answer, an empty card included, falls back to 4001.
int UIPetCard::Pid() const {
  constexpr int anyPet = 4001;
  if (const auto dungeon = dataAs<Conf::PetDungeonConf>(mData)) return dungeon->FirstPetId();
  if (const auto stage = dataAs<Conf::PetStageConf>(mData)) {
    const auto master = stage->MasterDungeon();
    return master ? master->RequiredPet() : anyPet;
  }
  const auto pet = dataAs<PetItem>(mData);
  const auto row = pet ? pet->Cnf() : nullptr;
  return row ? row->objectID : anyPet;
}

void UIPetCard::CheckChallengeLocked() {
  PetManager* const pets = PetManager::Instance();
  const auto dungeon = dataAs<Conf::PetDungeonConf>(mData);
  // The data must hold a dungeon here, as SetData has checked.
  mIsChallengeLocked = pets->CheckChallengeLocked(*dungeon);
  if (dungeon->challenge_mode == Conf::ChallengeMode::Master) return;
  if (!sprStar) sprStar = node().find<Image>("IconShield");
  if (!sprStar) return;
  const bool clear = pets->CheckChallengeClear(dungeon->challenge_id);
  // The lock is tested first, so a locked challenge shows the small star even if it is clear; an
  // open one shows the big star when clear and the red one when not.
  sprStar->picture(mIsChallengeLocked ? "Pet_mission_star_bluesmall"
                   : clear            ? "Pet_mission_star_bluebig"
                                      : "Pet_mission_star_red");
}

void UIPetCard::CheckStageLocked() {
  // A stage counts as locked when its first dungeon is; without one the flag keeps its value.
  const auto first = dataAs<Conf::PetStageConf>(mData)->FirstDungeon();
  if (first) mIsChallengeLocked = PetManager::Instance()->CheckChallengeLocked(*first);
}

}  // namespace QelPet
