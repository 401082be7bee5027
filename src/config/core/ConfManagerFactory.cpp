/*
 * Turns the class names of a list that comes as a resource into the managers that read the tables.
 * A map, built at the first lookup, holds for each known name a function that returns the one
 * instance. GetInstance finds the name there and hands the entry's load mode and further key to
 * the manager. Managers does this for the released entries and keeps their order, so the order of
 * the list decides who loads first.
 */
#include "config/core/ConfManagerFactory.h"

#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "config/buildings/ProductiveConfManager.h"
#include "config/buildings/RobResourceLimitConfManager.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/buildings/WonderConfManager.h"
#include "config/core/ConfKeysManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/core/ObjectCategoryConfManager.h"
#include "config/core/ServerAssetsManager.h"
#include "config/items/FashionConfManager.h"
#include "config/items/ItemConfManager.h"
#include "config/items/ItemLimitedConfManager.h"
#include "config/items/SkinConfManager.h"
#include "config/modes/AchievementConfManager.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/ChallengeConfManager.h"
#include "config/modes/CnfBlessingManager.h"
#include "config/modes/DungeonConfManager.h"
#include "config/modes/EWarConfManager.h"
#include "config/modes/FormulaConfManager.h"
#include "config/modes/UnrealConfManager.h"
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetPvpConfManager.h"
#include "config/pets/PetRepressConfManager.h"
#include "config/shop/BanConfManager.h"
#include "config/shop/CnfIAPManager.h"
#include "config/shop/CnfPlayerAvatarManager.h"
#include "config/shop/IAPConfManager.h"
#include "config/shop/NewShopConfManager.h"
#include "config/shop/RndNameConfManager.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/shop/VipConfManager.h"
#include "config/units/ArmoyTalentConfManager.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroItemConfManager.h"
#include "config/units/HeroPartsManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/MagicConfManager.h"
#include "engine/store/Resources.h"
#include "l10n/LangConfManager.h"
#include "tutorial/QelTutorialConfManager.h"

namespace Conf {

DESCRIBE(ClsConf) { FIELDS(clsName, online_key, order, isReleased, lazyLoad); }

DESCRIBE(ConfManagerFactory, DataAsset) { FIELDS(clsCnfs); }

namespace {

// Holds a function instead of the manager itself, so entering a class in the map does not yet make
// its instance.
struct Manager {
  AConf* (*instance)();
  bool mayBeLazy;  // its lookups begin with CheckLazyLoad
};
using ByName = Dictionary<std::string, Manager>;

// The key is the described name with its namespace, such as "Conf.GameplayConfManager", and
// clsName must match it. The lambda captures nothing, which lets it become a plain function
// pointer.
template <class... T>
void add(ByName& managers, bool mayBeLazy) {
  (managers.add(typeOf<T>().name, {[]() -> AConf* { return T::Instance(); }, mayBeLazy}), ...);
}

// Built once and not changed afterwards, so GetInstance may hold a pointer into it.
const ByName& managersByName() {
  static const ByName all = [] {
    ByName made;
    // A class may stand in this group only if its lookups call CheckLazyLoad; without that they
    // would answer from a table not yet parsed. A new manager must be entered in one of the two
    // groups, or GetInstance will not find it.
    add<AchievementConfManager, ChallengeConfManager, CnfIAPManager, DungeonConfManager,
        EWarConfManager, NewShopConfManager, PetConfManager, PetItemConfManager,
        ProductiveConfManager, ShopItemConfManager, VipConfManager, WonderConfManager>(made, true);
    add<ArmoyTalentConfManager, AvatarConfManager, BanConfManager, BleesingConfigManager,
        BuildingConfManager, CnfBlessingCategoryManager, CnfBlessingExpManager, CnfBlessingManager,
        CnfBlessingPriceManager, CnfPlayerAvatarManager, ConfKeysManager,
        DecorationNaturalConfManager, FashionConfManager, FormulaConfManager,
        GameSettingsConfManager, GameplayConfManager, HeroConfManager, HeroItemConfManager,
        HeroPartsManager, HeroSkillConfManager, IAPConfManager, ItemConfManager,
        ItemLimitedConfManager, LangConfManager, MagicConfManager, ObjectCategoryConfManager,
        PetBuffConfManager, PetPvpConfManager, PetRepressConfManager, RndNameConfManager,
        RobResourceLimitConfManager, ServerAssetsManager, SkinConfManager, TownLimitedConfManager,
        UnrealConfManager, QelTut::QelTutorialConfManager>(made, false);
    return made;
  }();
  return all;
}

}  // namespace

Ref<ConfManagerFactory> ConfManagerFactory::Instance() {
  return Resources::load<ConfManagerFactory>(RES_NAME);
}

// The result can be shorter than the list: entries that are not released are skipped without
// touching their manager, and unknown names are logged and dropped. Of three entries with the
// second not released, the first and third come back, in that order.
std::vector<AConf*> ConfManagerFactory::Managers() const {
  std::vector<AConf*> managers;
  for (const ClsConf& conf : clsCnfs) {
    AConf* manager = conf.isReleased ? GetInstance(conf) : nullptr;
    if (manager) managers.push_back(manager);
  }
  return managers;
}

// Does not look at isReleased; that is left to the caller. The settings go to the shared instance,
// so if two entries name the same class, the one asked for last decides its mode and key.
AConf* ConfManagerFactory::GetInstance(const ClsConf& conf) const {
  const Manager* known = managersByName().find(conf.clsName);
  if (!known) {
    Log::error("{}: there is no table manager \"{}\"", RES_NAME, conf.clsName);
    return nullptr;
  }
  if (conf.lazyLoad && !known->mayBeLazy)
    Log::warning("{}: {} cannot be parsed late", RES_NAME, conf.clsName);
  AConf* manager = known->instance();
  // Both must agree: an entry that asks for late parsing of a manager from the second group gets
  // false here, and its table is parsed in the normal way after the warning.
  manager->SetLoadMode(conf.lazyLoad && known->mayBeLazy);
  manager->SetOnlineKey(conf.online_key);
  return manager;
}

// Null when the list has no such name; of duplicates the first counts. The pointer leads into
// clsCnfs and holds as long as that list is neither changed nor freed.
const ClsConf* ConfManagerFactory::GetClassConf(const std::string& clsName) const {
  const auto found = std::ranges::find(clsCnfs, clsName, &ClsConf::clsName);
  return found == clsCnfs.end() ? nullptr : &*found;
}

}  // namespace Conf
