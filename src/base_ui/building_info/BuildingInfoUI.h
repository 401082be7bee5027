// The panel about one building: what it is and can do, or what its next level brings and costs. A
// wall can show its rune instead. The rows depend on the kind of building.
//
// Its source is split by theme: the panel itself, _Upgrade, _Economy, _Defence, _Rune.
#pragma once

#include "game/player/Resource.h"
#include "ui/windows/QuvUIBase.h"

class AlchemyFactory;
class Arch;
class BOUpgrade;
class BuildingInfoAttriBar;
class Defence;
class EmpireCastle;
class Grid;
class Image;
class Label;
class MilitaryCamp;
class Node;
class QELBuilding;
class ResourceCollector;
class ResourceGarage;
class Routine;
class ScrollPanel;
class Smithy;
class SoldierCard_Camp;
class TownCenter;
class TrainingBuilding;
class UICenterGrid;
class UIItemRef;
class UnlockBuildingCard;
class Vault;
class Wall;
struct ArmyData;
namespace Conf {
struct BuildingUpgradeConf;
struct WallRuneConf;
}  // namespace Conf
namespace MimicWar {
class QelArchSculpture;
}

enum class InfoMode : int { Normal = 0, Upgrade = 1 };

class BuildingInfoUI : public QuvUIBase {
 public:
  // Pictures of the rows, by which they are found again.
  static constexpr const char* cHPSpriteName = "IconHitpoint";
  static constexpr const char* cHpPlusSpriteName = "IconHpPlus";
  static constexpr const char* cTotalSpaceSpriteName = "IconTroops";
  static constexpr const char* cDamPerSecSpriteName = "IconDamage";
  static constexpr const char* cArmorSpriteName = "IconArmor";
  static constexpr const char* cGoldCapSpriteName = "IconGold";
  static constexpr const char* cGoldProRateSpriteName = "IconGold";
  static constexpr const char* cFoodCapSpriteName = "IconFood";
  static constexpr const char* cFoodProRateSpriteName = "IconFood";
  static constexpr const char* cIronCapSpriteName = "IconIron";
  static constexpr const char* cIronProRateSpriteName = "IconIron";
  static constexpr const char* cEmpireSpriteName = "IconEmpire";
  static constexpr const char* cWarPointsSpriteName = "IconWarPoints";
  static constexpr const char* cArenaPointsSpriteName = "Bufficon08_ruby";
  static constexpr const char* cMagicSpriteName = "IconMagic";
  static constexpr const char* cAntiInjurySpriteName = "IconRebound";
  // Heights of the description.
  static constexpr float cFullBGTipHeight = -25, cSeperateBGTipHeight = -138;

  Ref<Label> m_Title, m_Intro, m_ExTitle;
  Ref<Grid> m_TroopCardsGrid;
  Ref<UICenterGrid> m_TroopCardsGridCenter;
  Ref<ScrollPanel> m_TroopCardsRootPanel;
  Ref<SoldierCard_Camp> m_CampSoldierCardPrefab, m_CastleSoldierCardPrefab;
  Ref<BuildingInfoAttriBar> m_AttriBarPrefab;
  Ref<UnlockBuildingCard> m_UnlockBuildingCardPrefab;
  Ref<Node> m_AttrDataParent, m_BuildingIconRoot;
  Ref<Node> m_BackgroundLarge;
  Array<Ref<Node>> m_BackgroundSeperate;  // rows above, a further view below
  Ref<Label> m_DefenceAttrNames, m_DefenceAttrValues;
  Ref<Node> m_UpgradeRoot, m_UpgradeRootAdv;
  Ref<Label> m_UpgradeTime, m_UpgradeResourceCount;
  Ref<Label> m_UpgradeHeroInfo;  // moved and hidden with its parent
  Ref<Image> m_UpgradeResourceIcon, m_UpgradeBtnBackground;
  Ref<Node> m_LeftEffectRoot;  // of traps and defence items for some time only
  Ref<Label> m_LeftEffectTime;
  Array<float> heroInfoYAxis;   // height of the hero line in each mode
  Ref<UIItemRef> uiReqRuneAcc;  // may be missing

  void Init(QELBuilding* building);
  void Init(QELBuilding* building, bool upRune);  // a wall's rune
  void InitUpgradeUI(QELBuilding* building, bool enoughResource, bool enoughTownCenterLevel,
                     BOUpgrade* caller);
  static Ref<Node> CreateBuildingIcon(int id, int level, Node* parent);
  void InitLargeBackground();
  void InitSeperateBackground(const std::string& exTitle = "");
  void OnCloseClick();
  void OnCloseClickV2();  // at once

  // Rows.
  void AdjustAttriBar(BuildingInfoAttriBar* bar);
  void CreateAttriBar(const std::string& icon, const std::string& attrName, int currentValue,
                      int maxValue);
  void CreateAttriBar(const std::string& icon, const std::string& attrName, int currentValue,
                      int maxValue, const std::string& surffix);
  void CreateAttriBar(const std::string& icon, const std::string& attrName, int currentValue,
                      float progressRate, const std::string& suffix = "");
  void CreateUpgradeAttriBar(const std::string& icon, const std::string& attrName, int currentValue,
                             int nextValue, int maxValue, const std::string& surffix = "");
  Ref<BuildingInfoAttriBar> GetAttriBarByIcon(const std::string& iName) const;
  static void AddInfoToOldUi(BuildingInfoAttriBar* bar, const std::string& exInfo);
  void addBlessingInfo(int id);

  // What a kind of building is at a level, the next one and the highest; none where T is not its
  // kind of record.
  template <class T>
  struct UpgradeData {
    std::shared_ptr<T> current, next, max;
  };
  template <class T>
  static UpgradeData<T> GetUpgradeData(int id, int level) {
    const auto data = GetUpgradeData(id, level);
    return {std::dynamic_pointer_cast<T>(data[0]), std::dynamic_pointer_cast<T>(data[1]),
            std::dynamic_pointer_cast<T>(data[2])};
  }

  void OnUpgradeClick();
  bool CheckPetRequried();  // pets are missing, and the player was told
  void BuildingUpgrade(bool ret);

  void InitTownCenter(TownCenter* building, InfoMode mode);
  void InitResourceCollector(ResourceCollector* building, InfoMode mode);
  void InitResourceGarage(ResourceGarage* building, InfoMode mode);
  void initVault(Vault* building, InfoMode mode);
  void initArch(Arch* building, InfoMode mode);
  void initSmithy(Smithy* building, InfoMode mode);
  void InitAlchemy(AlchemyFactory* building, InfoMode mode);
  void InitArchSculpture(MimicWar::QelArchSculpture* building, InfoMode mode);
  void InitMilitaryCamp(MilitaryCamp* building, InfoMode mode);
  void InitSoldierView(const std::vector<std::shared_ptr<ArmyData>>& armies);
  void InitEmpireCastle(EmpireCastle* building, InfoMode mode);
  void InitTrainingBuilding(TrainingBuilding* building, InfoMode mode);

  void InitDefence(Defence* building, InfoMode mode);
  void SetPetTowerAttack();
  void SetDefenseItemInfo();
  void InitDefensePetCapacity(InfoMode mode);

  void InitWallRune();
  std::shared_ptr<Conf::WallRuneConf> UpConf();  // pays for the next step
  bool SendUpWallRuneEvent();                    // true when the panel must stay open
  void OnCheckResReceived(const Value& arg);
  void OnConfirmBuyRune(int button);

 protected:
  void OnClose() override;

 private:
  static std::array<std::shared_ptr<Conf::BuildingUpgradeConf>, 3> GetUpgradeData(int id,
                                                                                  int level);
  static std::string iconFor(Resource resource);
  // Damage type, range, targets and favourite target, a line each.
  static std::string AttackLines(const Defence& building);
  void InitByKind(InfoMode mode);
  void PlaceIntro(float height);
  void ShowUnlockedBuildings(int level);
  void PlaceHeroInfo(float y);
  void ShowTroops(const EmpireCastle& castle);
  Ref<SoldierCard_Camp> TroopCard(const Ref<SoldierCard_Camp>& prefab, int id, int level);
  Routine FollowTroops(std::function<int()> space, std::function<void()> show);
  void PreviewAttack(Defence& building);
  void ShowAttack(Defence& building);
  void PreviewRune(Wall& wall, Wall* shown);
  void ShowRunePrice(const Wall& wall, const Conf::WallRuneConf& step);
  void ShowRuneItem(const Wall& wall, const Conf::WallRuneConf& step);
  void ShowPrice(const Conf::BuildingUpgradeConf& step);
  void ClearOpening();

  // Of this opening.
  std::vector<Ref<SoldierCard_Camp>> mSoldierCards;
  std::vector<Ref<UnlockBuildingCard>> mUnlockBuildingCards;
  std::vector<Ref<BuildingInfoAttriBar>> mAttriBar;  // from top to bottom
  Ref<Node> mBuildingIconView;
  bool mEnoughResource = false, mEnoughTownCenterLevel = false;
  Ref<BOUpgrade> mUpgradeManager;
  Ref<QELBuilding> mBuilding;
  bool mUpgradeRune = false;
  std::shared_ptr<Conf::WallRuneConf> mUpCfg;
  DESCRIBED(BuildingInfoUI)
};
