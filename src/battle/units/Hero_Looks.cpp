// What a hero brings along and wears: followers, its pets, the glow of its artifacts, wings and
// fashions.
#include "battle/units/Hero.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/items/FashionConfManager.h"
#include "config/items/ItemConfManager.h"
#include "config/items/ItemEffectConf.h"
#include "config/items/SkinConfManager.h"
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetEffectConf.h"
#include "config/pets/PetUsedCfxConf.h"
#include "engine/anim/StateAnimator.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "engine/time/Routine.h"
#include "game/QELUtility.h"
#include "game/animation/AnimationEvents.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroSkinAssets.h"
#include "heroes/screens/HeroFashionManager.h"
#include "inventory/items/Equipment.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"
#include "pets/collection/PetItem.h"
#include "pets/effects/EffectUtils.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/CharmSingConf.h"
#include "pets/skills/ForgetFogConf.h"
#include "pets/skills/GhostStormConf.h"
#include "pets/skills/TrampleConf.h"
#include "pets/skills/TwinSnakeCureConf.h"
#include "scripting/AssetbundleManager.h"
#include "tutorial/TutRoot.h"
#include "ui/above_objects/BriefInfo.h"

using ZVTools::AssetbundleManager;

void Hero::onDestroy() {
  Army::onDestroy();
  // A sword effect on show holds one use of its bundle, so the bundle is given back only if there
  // is one.
  if (mGoSwordCfx) AssetbundleManager::Instance()->FreeAssetBundle(cCfxAbName);
  mGoSwordCfx = nullptr;
  if (mUiPet) mUiPet->node().destroy();
}

Ref<HeroName> Hero::ShowName(const std::string& owner) {
  if (TutRoot::sTutorialMode()) return nullptr;
  // A second call reuses the label already there and just sets it up again.
  auto* label = node().getOrAdd<HeroName>();
  label->Init(mUIYOffset, owner);
  return label;
}

void Hero::AddSlave(const std::shared_ptr<ISlave>& slave) {
  // Each follower is listed once, so adding it twice does not make it hear the same news twice.
  if (std::find(mSlaves.begin(), mSlaves.end(), slave) == mSlaves.end()) mSlaves.push_back(slave);
}

void Hero::RemoveSlave(const std::shared_ptr<ISlave>& slave) { std::erase(mSlaves, slave); }

void Hero::ClearSlaves() {
  // The list is emptied before the followers are told, so one that removes itself in SetMaster
  // cannot disturb this loop.
  for (const auto& slave : std::exchange(mSlaves, {})) slave->SetMaster(nullptr);
}

void Hero::NotifySlaves() {
  if (InRecordEventMode()) return;
  // Works on a copy, because a follower may join or leave while it is being told.
  const auto slaves = mSlaves;
  for (const auto& slave : slaves) slave->OnMasterChanged(CanBeAttack(), mTarget);
}

void Hero::SetHeroDecorations() {
  if (!mHeroData) return;
  mHeroData->Observer()->AddObserver(this);
  // Notifying right after signing up shows the present state without waiting for the next change.
  mHeroData->Notify();
}

void Hero::OnDataChanged() {
  mHeroData->CallLuaObserver(&node());
  OnPetDataChanged();
}

void Hero::OnArtifactChanged() {
  PlayTheSwordCfx(mHeroData);
  PlayTheMoqiPet(mHeroData);
  PlayWingCfx(mHeroData);
}

// The companion follows the hero and plays the effects of its own skill.
void Hero::PlayTheMoqiPet(const std::shared_ptr<HeroData>& data) {
  const auto scene = QELCamera::ActiveScene();
  if (mInUI || !data || dynamic_cast<QelPet::PetDungeonScenemanager*>(scene.get())) return;
  const auto item = data->PItem();
  // This is called on every change of artifacts; a pet of the same kind is left alone instead of
  // being destroyed and made again.
  if (mUiPet && item && item->Cnf() && mUiPet->objectID == item->Cnf()->id) return;
  if (mUiPet) scene->DestroyObject(mUiPet);
  mUiPet = nullptr;
  if (!item) return;

  const auto pet = std::make_shared<QelPet::PetData>(item);
  pet->friend_ = data->friend_;
  pet->leftTopPos = data->leftTopPos;
  pet->IsFollow(true);
  pet->Role(QelPet::PetData::PetRoleSk::Puppet);
  mUiPet = dynamic_cast<QelPet::UIQelPet*>(scene->OnCreate(pet).get());
  if (!mUiPet) return;
  mUiPet->SetTargetHero(this);
  Node& shown = mUiPet->node();
  shown.setLayer(node().layer);
  // The pet becomes a sibling of the hero. The parent has to be set first, since the local
  // position and scale copied below have meaning only under the same parent.
  shown.parent(node().parent());
  shown.localPosition(node().localPosition());
  shown.localScale(node().localScale());
  auto* followed = dynamic_cast<QelPet::IFollowPetsManager*>(scene.get());
  // Elsewhere the pet is just a companion to look at; what follows makes it fight and needs a
  // scene that keeps following pets.
  if (!followed || !Conf::GameplayConfManager::Instance()->HasHeroPetSkill()) return;
  pet->BindHero(this);
  pet->InstantSkill(true);  // it has no unit that could shoot
  pet->EnterBattleState();
  followed->AddFollowPet(pet);
  pet->BindableStatus().Subscribe({this, &Hero::OnPetSkillChanged});  // ends with either of them
}

void Hero::OnPetSkillChanged(int /*status*/) { OnPetDataChanged(); }

// Reads the status from the pet itself, so a change of the record and a change of the pet's status
// can share this method. A status other than these two shows nothing.
void Hero::OnPetDataChanged() {
  if (!mUiPet || !mUiPet->Data()) return;
  using Status = QelPet::PetData::NotifyStatus;
  const auto status = static_cast<Status>(mUiPet->Data()->BindableStatus().Value());
  if (status == Status::SkillStart) {
    PlayPetSkill(*mUiPet->Data());
  } else if (status == Status::SkillDamage) {
    const auto skill = mUiPet->Data()->BattleSkillCnf();
    const bool storm = dynamic_cast<const Conf::GhostStormConf*>(skill.get());
    // The storm is shown for as long as its buff lasts; other skills pass -1 in place of a length.
    mUiPet->PlayUsedEffect(Conf::UsedApplySk::SkillDamage,
                           storm ? mUiPet->Data()->SkillBuffDuration() : -1);
    mUiPet->PlayUsedSound(Conf::UsedApplySk::SkillDamage);
  }
}

// Skills that help fall upon the pet's own side, all others upon its target. What is seen and heard
// of the pet itself is its own business.
void Hero::PlayPetSkill(const QelPet::PetData& pet) {
  const auto skill = pet.BattleSkillCnf();
  // Tells the kind of skill by its config class. Without a skill each test is false, and the
  // effect goes to the target.
  const auto is = [&]<class T>() { return dynamic_cast<const T*>(skill.get()) != nullptr; };
  const bool helps = is.operator()<Conf::CharmSingConf>() ||
                     is.operator()<Conf::TwinSnakeCureConf>() ||
                     is.operator()<Conf::ForgetFogConf>() || is.operator()<Conf::TrampleConf>();
  const float delay = pet.SkillDelay();
  const Ref<Node> fall =
      QelPet::EffectUtils::PlayEffect(helps ? pet.Owner() : pet.Target(), "CfxSkillFall", delay);
  auto* animator = fall && delay > 0 ? fall->firstBelow<StateAnimator>() : nullptr;
  // Fits the animation to the delay: with 2 seconds it runs at speed 0.5, so a clip of one second
  // ends just as the delay does. A delay of 0 was ruled out above, as it would divide by zero.
  if (animator) animator->speed = 1 / delay;
}

// Asked twice for one pet, before its appearance and again after the wait in appear, because the
// answer may have changed meanwhile.
bool Hero::MoshenCanBattle(const std::shared_ptr<HeroData>& data) const {
  if (mInUI || !mFriend || !data || IsSkinChallenge()) return false;
  if (QELCamera::ActiveScene<LowLimitSceneManager>()) return false;
  const auto pet = data->PItem();
  return pet && pet->IsMoshen();
}

// The god of war appears in an effect, beside its hero; that goes on if the hero falls meanwhile.
static Routine appear(Ref<Hero> hero, std::shared_ptr<HeroData> data, Vec3 place) {
  const auto scene = QELCamera::ActiveScene();
  // Held from the start, since the record may be given another pet during the wait; it is put back
  // before the pet enters the battle.
  const auto pet = data->GodPet();
  const auto conf = Conf::PetBuffConfManager::Instance()->GetEffectConf(Hero::CfxBattlePetAppear);
  const Ref<Node> original = Conf::PetBuffConfManager::Instance()->GetEffectPrefab<Node>(conf);
  const Ref<Node> effect = original ? Node::instantiate(original, place) : nullptr;
  // The config is read only if an effect was made; otherwise a short pause stands in for it.
  co_await seconds(effect ? conf->duration : 0.1f);
  // If another scene has taken over meanwhile, the pet must not be created there.
  const bool sameBattle = scene && QELCamera::ActiveScene() == scene;
  if (hero && sameBattle) {
    pet->BindHero(nullptr);  // from here on it goes by what it does itself
    data->GodPet(pet);
    hero->PlayBattleMoshenPet(data, place);
  }
  if (!effect) co_return;
  co_await seconds(static_cast<float>(conf->autoDestruct));
  // The effect may have been destroyed during the wait, for example along with its scene.
  if (effect) effect->destroy();
}

void Hero::BringGodPet() {
  if (!MoshenCanBattle(mHeroData)) return;
  const auto scene = QELCamera::ActiveScene();
  // A hero may fight on his own and as a follower: then each of the two has a pet of his own.
  const bool taken = mHeroData->GodPet() && mHeroData->GodPet()->Owner();
  // A replay makes a new pet even if the record has a free one.
  if (taken || dynamic_cast<ReplaySceneManager*>(scene.get())) {
    const auto pet = mHeroData->NewGodPet();
    // While events are being recorded, a pet made here does not cast by itself.
    if (pet && InRecordEventMode()) pet->autoSkill = false;
    mHeroData->GodPet(pet);
  }
  if (!mHeroData->GodPet()) return;
  mHeroData->GodPet()->BindHero(this);  // until it appears
  // Run by the scene and not by the hero, so his end does not stop the routine.
  scene->run(appear(this, mHeroData, node().position()));
}

void Hero::PlayBattleMoshenPet(const std::shared_ptr<HeroData>& data, Vec3 position) {
  if (!MoshenCanBattle(data) || !data->GodPet()) return;
  const auto scene = QELCamera::ActiveScene();
  const auto pet = data->GodPet();
  // The record may tell another place by now: that of the hero whom he follows besides.
  pet->leftTopPos = QELUtility::WorldPosToOneDimen(position, OT_Avatar);
  auto* unit = dynamic_cast<QelPet::UIQelPet*>(scene->OnCreate(pet).get());
  if (!unit) return;
  unit->node().position(position);
  auto* gameplay = Conf::GameplayConfManager::Instance();
  // Only with this setting does the pet join the followers and so learn the hero's targets through
  // NotifySlaves. It gets its master either way.
  if (gameplay->GetConfField(Conf::GameplayConfManager::cMoshenAttackHeroTargetKey) > 0) {
    AddSlave(pet);
  }
  pet->SetMaster(this);
  unit->SetNormalPvpProperties();
  pet->SetBattleModel(unit);
  scene->AddBattlePetCount();
  if (auto* followed = dynamic_cast<QelPet::IFollowPetsManager*>(scene.get())) {
    pet->EnterBattleState();
    followed->AddFollowPet(pet);
  }
}

// Of two or more artifacts that glow, the weakest glow is shown.
static std::shared_ptr<Conf::ItemEffectUpgradeConf> glowOf(const HeroData& hero) {
  std::vector<std::shared_ptr<Conf::ItemEffectUpgradeConf>> rows;
  for (const auto& item : *hero.equipment_list) {
    const auto artifact = std::dynamic_pointer_cast<Inv::Artifact>(item);
    if (!artifact) continue;
    const auto row = Conf::ItemConfManager::Instance()->GetEffectUpgradeConf(artifact->item_code,
                                                                             artifact->level);
    if (row) rows.push_back(row);
  }
  // Artifacts without an effect row do not count. Rows of levels 3 and 5 give the one of level 3,
  // while a single row gives no glow at all.
  if (rows.size() < 2) return nullptr;
  return *std::ranges::min_element(rows, {}, [](const auto& row) { return row->effect_level; });
}

void Hero::PlayTheSwordCfx(const std::shared_ptr<HeroData>& data) {
  if (!data) return;
  const auto row = glowOf(*data);
  // The old effect goes before a new one is asked for, and its use of the bundle goes with it.
  // That keeps uses and effects in step when the glow changes or ends.
  if (mGoSwordCfx) {
    mGoSwordCfx->destroy();
    mGoSwordCfx = nullptr;
    AssetbundleManager::Instance()->FreeAssetBundle(cCfxAbName);
  }
  if (!row || !uiArtifactRoot) return;
  // Loading may finish after the hero is gone, so he is held by a reference that can be tested,
  // and the row is kept alive by the closure. A loaded bundle stays in use only if the effect was
  // really shown.
  const auto loaded = [self = Ref<Hero>(this), row](const Ref<Bundle>& bundle,
                                                    const std::string& /*args*/) {
    if (!bundle) return;
    if (!self || !self->ShowSwordCfx(*bundle, *row)) {
      AssetbundleManager::Instance()->FreeAssetBundle(cCfxAbName);
    }
  };
  AssetbundleManager::Instance()->LoadAssetBundle(cCfxAbName, "", {Owner::always(), loaded});
}

bool Hero::ShowSwordCfx(Bundle& bundle, const Conf::ItemEffectUpgradeConf& row) {
  // The projectile template is taken before the check below, so it is set even when the sword
  // effect itself is not shown.
  if (QELCamera::ActiveScene<HighLimitSceneManger>() && !row.atk_effect_name.empty()) {
    mGoCfxAtk = bundle.load<Node>(row.atk_effect_name);
  }
  const Node* original = bundle.load<Node>(mInUI ? row.ui_effect_name : row.effect_name);
  // Another load may have put an effect here already. False tells the caller to give this use of
  // the bundle back.
  if (!original || mGoSwordCfx) return false;
  mGoSwordCfx = Mount(original, *uiArtifactRoot);
  if (auto* events = node().firstBelow<AnimationEvents>(true)) events->cfxArtifact = mGoSwordCfx;
  return true;
}

// Puts a copy exactly on the mount, with no offset, turn or scaling of its own. It takes the
// mount's layer so that it is drawn along with it, and is switched on in case the template is off.
Ref<Node> Hero::Mount(const Node* original, Node& mount) const {
  Node* made = Node::instantiate(original, &mount);
  made->localPosition({});
  made->localRotation({});
  made->localScale(Vec3::one());
  made->active(true);
  made->setLayer(mount.layer);
  return made;
}

void Hero::PlayWingCfx(const std::shared_ptr<HeroData>& data) {
  if (!UiSkinsRoot || !data) return;
  const auto skin = data->FindSkinData(EConfig::Parts::wing, data->friend_ || mInUI);
  const auto row = skin ? skin->CfxUpConf() : nullptr;
  // The same row means that these wings are shown or on their way, so nothing is loaded again.
  if (row && row == mLastUpItemCfx) return;
  ClearWings();
  if (!row) return;
  // Remembered before loading starts: the callback compares it and drops wings that have been
  // replaced in the meantime.
  mLastUpItemCfx = row;
  std::string effect = row->effect_name;
  if (const auto exceptions = QuvUI::HeroSkinAssets::Instance()) {
    // Some heroes have an effect of their own for a skin. It replaces the name from the row, and
    // the bone that carries the wings is adjusted to it.
    const std::string own = exceptions->TryEffectName(objectID, skin->item_code);
    if (!own.empty()) {
      effect = own;
      exceptions->TryFixedHeroBone(UiSkinsRoot, objectID);
    }
  }
  if (effect.empty()) return;
  const auto loaded = [self = Ref<Hero>(this), row, effect](const Ref<Bundle>& bundle,
                                                            const std::string& /*args*/) {
    if (!bundle) return;
    if (!self || self->mLastUpItemCfx != row || !self->ShowWings(*bundle, effect)) {
      AssetbundleManager::Instance()->FreeAssetBundle(cCfxWingAbName);
    }
  };
  AssetbundleManager::Instance()->LoadAssetBundle(cCfxWingAbName, "", {Owner::always(), loaded});
}

bool Hero::ShowWings(Bundle& bundle, const std::string& effect) {
  const Node* original = bundle.load<Node>(effect);
  if (!original || mGoWingCfx) return false;
  mGoWingCfx = Mount(original, *UiSkinsRoot);
  for (Renderer* part : mGoWingCfx->allBelow<Renderer>(true)) {
    // Looks at the shared material first, because asking for the part's own would already copy it.
    // Parts with other shaders go on sharing theirs.
    const Ref<Material> shared = part->sharedMaterial();
    if (shared && shared->shader.find("WaveWing") != std::string::npos)
      part->material();  // its own copy
  }
  return true;
}

void Hero::ClearWings() {
  // Forgetting the row also calls off a load still under way: its callback finds another row and
  // frees the bundle itself. So the bundle is freed below only for wings that were on show.
  mLastUpItemCfx = nullptr;
  const Ref<Node> wings = std::exchange(mGoWingCfx, nullptr);
  if (!wings) return;
  wings->destroy();
  AssetbundleManager::Instance()->FreeAssetBundle(cCfxWingAbName);
}

// Without a record the hero's own kind and fashion 0 are used. If there is no row for it, the
// materials stay as they are.
void Hero::SetHeroTextures() {
  const auto row = Conf::FashionConfManager::Instance()->GetFashionUp(
      mHeroData ? mHeroData->objectID : objectID, mHeroData ? mHeroData->fashion_index : 0);
  if (!row) return;
  auto* fashions = QuvData::HeroFashionManager::Instance();
  const auto textureFor = [&](const Material& material) -> Ref<Texture> {
    const std::string name = row->GetTextureName(material.name);
    return name.empty() ? nullptr : fashions->GetTexture(name);
  };
  // Here the texture goes straight into the listed materials, so whatever shares them changes too.
  // With fashions present, copies are coloured instead and the originals stay untouched.
  if (!fashions->HasFashion()) {
    for (const Ref<Material>& material : heroMatRef.mats) {
      if (const auto texture = textureFor(*material)) material->texture = texture;
    }
    return;
  }
  Dictionary<std::string, Ref<Material>> copies;  // one for each material, whoever shows it
  for (const QuvData::RenderMatRef& part : heroMatRef.renders) {
    // Starts from the source materials and not from those now worn, so a change of fashion does
    // not build on the one before.
    std::vector<Ref<Material>> worn = part.srcMats;
    for (Ref<Material>& material : worn) {
      const auto texture = material ? textureFor(*material) : nullptr;
      if (!texture) continue;
      // Two parts that both show a material of the same name get the same copy: the first creates
      // it, the second finds it here.
      Ref<Material>& copy = copies[material->name];
      if (!copy) copy = material->copy();
      copy->texture = texture;
      material = copy;
    }
    // The list is handed over whole, with empty places and materials without a texture kept in
    // their order.
    part.render->materials = worn;
  }
}
