// What pets get by their levels, stars, awakening and magics, and what their heroes get of it.
#include "battle/units/AttackComponent.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetMoshenConf.h"
#include "config/pets/PetRepressConfManager.h"
#include "config/units/MagRepressConf.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cultivation/UICultivateMoshen.h"
#include "pet_modes/cultivation/UIPetCultivateLevelUpView.h"
#include "pet_modes/cultivation/UIPetCultivateManager.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "tests/battle/FieldState.h"
#include "tests/promises/Promises.h"

using namespace QelPet;

namespace {

// This is the player's live list, not a copy: what grow writes into one of these pets is what the
// pages and battles then read, and it stays until the next grow.
const std::vector<std::shared_ptr<PetItem>>& pets() {
  return *PetManager::Instance()->GetPlayerPetData()->pet_list;
}

// The defaulted ordering lets a Growth be part of a map key. Values left out keep their defaults,
// so {30, 2} means level 30 and star 2 without any awakening.
struct Growth {
  int level = 1, star = 0, moshenLevel = 1, moshenStar = 0;
  auto operator<=>(const Growth&) const = default;
};

// Writes all four values, so nothing of an earlier step remains. The rows are cleared after the
// new values are set and before the pet is copied onto itself, so that the lookup goes by the new
// values.
void grow(PetItem& pet, const Growth& to) {
  pet.pet_level = to.level;
  pet.star = to.star;
  pet.moshen_level = to.moshenLevel;
  pet.moshen_star = to.moshenStar;
  pet.ClearStarUpCfg();
  pet.ClearMoshenStarUpCfg();
  pet.CopyProperties(pet);  // it looks its rows up again
}

struct Strength {
  int hitPoints = 0, attack = 0;
  bool operator==(const Strength&) const = default;
};

// Beside its hero.
Strength inBattle(const std::shared_ptr<PetItem>& pet) {
  // Needs the battle scene to be the active one, so callers switch to MODE_Battle first. Both
  // numbers are read before the unit is destroyed, and no unit remains to stand beside the next
  // one.
  const auto data = std::make_shared<PetData>(pet);
  data->friend_ = true;
  data->Role(PetData::PetRoleSk::GodOfWar);
  const Ref<QELObject> unit = QELCamera::ActiveScene()->OnCreate(data);
  const Strength strength{unit->totalHP(), unit->attackComponent()->damage()};
  unit->node().destroyNow();
  return strength;
}

// Starts from 0, so a text from which nothing is read counts as no gain.
int numberOf(const Ref<Label>& label) {
  int number = 0;
  text::parse(label->text(), number);
  return number;
}

struct Pets : Promises {
  void SetUp() override {
    Promises::SetUp();
    UIPetCultivateManager::Open();
    Driver::wait(1);
  }
};

// The pages are read for every step first, while the game is still outside battle, and the
// promises wait in two maps. Then the mode changes once and the same steps are repeated on real
// units. The level page tells a gain, so two strengths are subtracted; the awakening page tells
// the whole strength, which is compared directly.
TEST_F(Pets, BecomeAsStrongAsTheirPagesPromise) {
  auto& levels = *Scene::all<UIPetCultivateLevelUpView>(true).at(0);
  auto& awakening = *Scene::all<UICultivateMoshen>(true).at(0);
  awakening.InitView();
  std::map<std::pair<std::shared_ptr<PetItem>, Growth>, Strength> gained, awakened;
  for (const auto& pet : pets()) {
    // Stops at 29 because the page is asked about level + 1, so the last gain is that of level 30.
    // Star and awakening keep their defaults here.
    for (int level = 1; level < 30; ++level) {
      const Growth now{.level = level};
      grow(*pet, now);
      levels.InitView(pet, {});
      levels.SetBattleDesc(level + 1);
      gained[{pet, now}] = {numberOf(levels.uiPrtHp.txtDesc), numberOf(levels.uiPrtAtk.txtDesc)};
    }
    for (int level = 1; level <= pet->MoshenCnf()->maxLevel; ++level) {
      for (int star = 0; star <= 3; ++star) {
        // Level 30 and star 5 are held fixed, so {30, 5, 2, 1} differs from its neighbors just in
        // awakening level 2 and awakening star 1.
        const Growth now{30, 5, level, star};
        grow(*pet, now);
        awakening.OnPetItemClick(awakening.GetUIPetItemRef(pet->pet_id));
        awakened[{pet, now}] = {numberOf(awakening.rtHpProp.txtName),
                                numberOf(awakening.rtAtkProp.txtName)};
      }
    }
  }
  QELCamera::instance()->SetGameMode(MODE_Battle);
  const auto strengthAt = [](const auto& pet, const Growth& growth) {
    grow(*pet, growth);
    return inBattle(pet);
  };
  for (const auto& [step, gain] : gained) {
    // A copy of the key, so raising growth.level leaves the map alone. For a key of level 7 the
    // strengths at 7 and 8 are compared. They are plain values, because both measurements change
    // the same pet.
    auto [pet, growth] = step;
    const Strength before = strengthAt(pet, growth);
    ++growth.level;
    const Strength after = strengthAt(pet, growth);
    EXPECT_EQ(after.hitPoints - before.hitPoints, gain.hitPoints)
        << pet->pet_id << " " << growth.level;
    EXPECT_EQ(after.attack - before.attack, gain.attack) << pet->pet_id << " " << growth.level;
  }
  for (const auto& pet : pets()) {
    for (int star = 0; star < 5; ++star) {
      const Strength before = strengthAt(pet, {30, star});
      // Must stand between the two calls of strengthAt: the first has put the pet at this star,
      // and the one below moves it to the next, where MaxLevel is asked again.
      const int highest = pet->MaxLevel();
      EXPECT_LT(before.hitPoints, strengthAt(pet, {30, star + 1}).hitPoints)
          << pet->Cnf()->name << " gets star " << star + 1;
      EXPECT_LT(highest, pet->MaxLevel()) << pet->Cnf()->name << " can grow higher";
    }
  }
  for (const auto& [step, promised] : awakened) {
    const Strength seen = strengthAt(step.first, step.second);
    EXPECT_EQ(seen.hitPoints, promised.hitPoints)
        << step.first->pet_id << " " << step.second.moshenLevel << " " << step.second.moshenStar;
    EXPECT_EQ(seen.attack, promised.attack)
        << step.first->pet_id << " " << step.second.moshenLevel << " " << step.second.moshenStar;
  }
}

// Own pets get true, which also lets them use skills by themselves; foes get false. The cell is
// set before the unit is created, and the model is linked before the battle state begins. The cast
// to a reference throws in a scene of another kind.
Ref<UIQelPet> come(const std::shared_ptr<PetItem>& pet, MapPos unitCell, bool attacks) {
  const auto data = std::make_shared<PetData>(pet);
  data->friend_ = data->autoSkill = attacks;
  data->leftTopPos = QELUtility::TwoDimenToOneDimen(unitCell, OT_Avatar);
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  data->SetBattleModel(dynamic_cast<UIQelPet*>(scene->OnCreate(data).get()));
  data->EnterBattleState();
  dynamic_cast<HighLimitSceneManger&>(*scene).AddFollowPet(data);
  return data->UiPet();
}

// Belongs to no player: it is not added to the list of pets(), and whatever is not set here keeps
// the defaults of PetItem.
std::shared_ptr<PetItem> wild(const char* id, int level) {
  const auto pet = std::make_shared<PetItem>();
  pet->pet_id = id;
  pet->pet_level = level;
  return pet;
}

// Fifty seconds against a strong pet and weak ones that come again and again. At a pace it gets new
// wounds, or what is left after them, and so does a friend who only watches: some skills heal.
std::string fightOf(const std::shared_ptr<PetItem>& pet, int pace) {
  // Begins a new battle and seeds chance anew, so two fights with the same pet and pace can be
  // compared, and a difference comes from the row that was changed between them.
  Promises::beginAttackOn({});
  const std::array friends = {come(pet, {42, 64}, true), come(wild("4006", 30), {42, 67}, true)};
  come(wild("4006", 30), {52, 64}, false);
  friends[0]->Data()->SetPerfectSkillTime();
  std::string told;
  // Each step is a fiftieth of a second. At pace 100 wounds come at steps 0, 100, 200 and so on,
  // and a new weak foe at 0, 200, 400 and so on.
  for (int step = 0; step < 2500; ++step) {
    if (step % (2 * pace) == 0) {
      come(wild("4002", 1), {46, 64}, false);
      for (const auto& one : FieldState::everybody()) {
        auto* const fighter = dynamic_cast<UIQelPet*>(one.get());
        // Wakes pets that have no target, so that they notice the newcomer. The watching friend is
        // left out, and whatever is not a pet has failed the cast and is null.
        if (fighter && !fighter->target() && fighter != friends[1]) fighter->UpdateAI();
      }
    }
    for (const auto& one : friends) {
      if (step % pace != 0 || !one || !one->IsAlive()) continue;
      // Aims at two thirds of the full hit points. With 900 in full, a pet at 900 is sent 300, one
      // at 600 is sent 0, and one at 500 is sent -100.
      MessageRouter::instance()->SendAttackMessage(
          {.damage = one->curHP() - one->totalHP() * 2 / 3, .receiver = one->uID});
    }
    FrameLoop::frame(Clock::stepTime());
    // Takes 100 samples in a fight, and two fights count as different as soon as one sample
    // differs.
    if (step % 25 == 0) told += FieldState::text();
  }
  return told;
}

// Each line that the pages have for a magic, or for what an attack gives back, makes another fight.
TEST_F(Pets, FightByEachLineOfTheirPages) {
  for (const auto& pet : pets()) {
    grow(*pet, {30, 5});
    pet->magicList.at(0)->level = 5;
    // Comes after the magic's level is set, so that what it prepares belongs to level 5.
    pet->InitMagicReleased();
    std::map<int, std::string> usual;  // by their pace
    int lines = 0;
    const auto lookAt = [&](const Type& type, void* row) {
      for (const Field& column : type.fields) {
        const Value value = column.get(row);
        // Of heroes the next test tells, and bosses are elsewhere.
        const bool isElsewhere = std::regex_search(column.name, std::regex("level|hero|boss"));
        // A zero would look the same after being set to 0, so it could never make a difference.
        if (isElsewhere || !value.isNumber() || value.as<float>() <= 0) continue;
        ++lines;
        bool differs = false;
        // A line may show at one pace and not at another, so one differing fight is enough and the
        // remaining paces are skipped.
        for (const int pace : {100, 170, 290}) {
          // The usual fight must run before the column is set to 0. It is kept for the pet's other
          // lines, so each pace needs it once.
          if (!usual.contains(pace)) usual[pace] = fightOf(pet, pace);
          column.set(row, 0);
          differs = fightOf(pet, pace) != usual[pace];
          // Puts the value back before the loop can break; otherwise later columns and usual
          // fights would be measured with a spoiled row.
          column.set(row, value);
          if (differs) break;
        }
        EXPECT_TRUE(differs) << pet->Cnf()->name << " promises " << column.name;
      }
    };
    lookAt(typeOf<Conf::MagRepressUpgradeConf>(), pet->magicList.at(0)->UpCnf().get());
    lookAt(typeOf<Conf::AttackExtraUpConf>(), pet->AtkExtraUpConf().get());
    // Keeps a pet with empty rows from passing because nothing was looked at.
    EXPECT_GE(lines, 3);
  }
}

// "Damage:65, Hit points:1097, Armor:4"
TEST_F(Pets, StrengthenTheirHeroesAsPromised) {
  // Leads from the words of the description to the keys of strengthOf. An unknown word makes
  // names.at throw, so a new kind of line cannot go unnoticed.
  const std::map<std::string, std::string> names = {{textOf("ITT_DAMAGE"), "Attack"},
                                                    {textOf("ITT_PetHeroAttack"), "Attack"},
                                                    {textOf("ITT_HP"), "Hit points"},
                                                    {textOf("ITT_ARMOR"), "Defense"}};
  const auto hero = player().heroDict.get(HID_Mercenary);
  const auto servant = std::make_shared<EquipPet>();
  servant->hero_id = hero->objectID;
  QELCamera::instance()->SetGameMode(MODE_Battle);
  // Measured before the servant is put in the list, so it is the hero without any pet.
  const auto alone = strengthOf(hero);
  *PetManager::Instance()->GetPlayerPetData()->pet_equip_list = {servant};
  for (const auto& pet : pets()) {
    // The list holds this same object, so changing its id is enough to exchange the pet.
    servant->pet_id = pet->pet_id;
    for (int level = 1; level <= 5; ++level) {
      grow(*pet, {30, 5});
      pet->magicList.at(0)->level = level;
      pet->InitMagicReleased();
      auto strength = strengthOf(hero);
      const std::string words = pet->PropertyDesc(":", "\n");
      // Takes each promise off again: "Armor:4" lowers Defense by 4. What remains must equal the
      // hero alone, Speed included, from which nothing is ever subtracted.
      for (const std::string& line : text::split(words, '\n')) {
        const std::size_t colon = line.find(':');
        if (colon != line.npos)
          strength[names.at(line.substr(0, colon))] -= std::stoi(line.substr(colon + 1));
      }
      EXPECT_EQ(strength, alone) << pet->Cnf()->name << " promises " << words;
    }
  }
}

}  // namespace
