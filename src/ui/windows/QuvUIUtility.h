// What every screen needs: opening screens from templates, filling lists with copies of one
// template, and turning values of the game into texts and names of pictures.
//
// Its source is split by theme: opening and lists, _Names, _Widgets, _Compare.
#pragma once

#include "config/core/EConfig.h"
#include "game/objects/ArmyType.h"
#include "game/player/Resource.h"

class Camera;
class Component;
class Image;
class Label;
class Node;
class UiRoot;
class Widget;
enum DamageType : int;
enum FavoriteTarget : int;
enum Targets : int;
enum class ShopUI_CategroySk : int;
namespace Conf {
enum class PetAttackType : int;
enum class PetProfessionType : int;
}  // namespace Conf
namespace Inv {
struct Item;
struct Item_Benefit;
}  // namespace Inv
namespace protocol::s2c {
struct Scmd30010_NewMsgUnionInfo;
}

// One attribute of an item beside the same one of another item.
struct QuvUIUtility_CompValRef {
  static constexpr const char* nmFmt = "[{0}]+{1}[-]";          // colour, value
  static constexpr const char* ccFmt = "+{0}[{1}]({2}{3})[-]";  // value, colour, sign, difference

  EConfig::Attrs att = EConfig::Attrs::hit;
  float bsVal = 0, diffBsVal = 0;  // and how much it is more
  float extraVal = 0, diffExVal = 0;
  std::string result;

  std::string LegacyResult(int decimals) const {
    return CalculateResult(bsVal, diffBsVal, decimals);
  }
  std::string ExtraResult(int decimals) const {
    return CalculateResult(extraVal, diffExVal, decimals);
  }
  static std::string CalculateResult(float value, float difference, int decimals);
  DESCRIBED(QuvUIUtility_CompValRef)
};

class QuvUIUtility {
 public:
  using CompValRef = QuvUIUtility_CompValRef;
  using ItemPtr = std::shared_ptr<Inv::Item>;
  // The template for an item, or none.
  using ItemPrefabDlg = Delegate<Ref<Node>(const ItemPtr& item)>;
  using Benefits = std::vector<std::shared_ptr<Inv::Item_Benefit>>;

  static constexpr float cTinyFloat = 0.0001f;           // smaller differences do not count
  static constexpr const char* PPLanguage = "language";  // keys of the settings
  static constexpr const char* PPSeVolume = "seVolume";
  static constexpr const char* PPMusicVolume = "musicVolume";
  static constexpr const char* ServerArraySplit = "|";
  static constexpr const char* cBannerPrefix = "ES";  // of pictures of alliance banners
  static constexpr bool sUseYijieSdkForTorvi = false;
  static bool& sShowHpAndAtk();  // switched by the developer's console
  static bool& ShowEnemyBarColor();

  // Opening. The template is the one given, else that of the bundle; scripts are told of each
  // screen. It is not opened yet: its owner does that.
  static Ref<Node> NewUI(const Node* pfb, Node* tRoot, const std::string& abName,
                         const std::string& uiName);
  template <class T>
  static Ref<T> OpenUI(const Node* pfb, Node* tRoot, const std::string& abName,
                       const std::string& uiName) {
    return static_cast<T*>(OpenScreen(typeOf<T>(), pfb, tRoot, abName, uiName));
  }
  template <class T>
  static Ref<T> OpenResUI(Node* tRoot, const std::string& uiName) {
    return static_cast<T*>(OpenResScreen(typeOf<T>(), tRoot, uiName));
  }
  template <class T>
  static Ref<T> CreateInstance(const T* pfb, Node* parent, Vec3 position = {},
                               Vec3 scale = Vec3::one()) {
    return static_cast<T*>(Clone(pfb, parent, position, scale));
  }
  static Ref<UiRoot> TopUIRoot(const Node* node);

  // Lists of copies, beside their template. Those that are too many are hidden.
  template <class T>
  static void NewCustomItemList(std::vector<Ref<T>>& list, const T* pfb, int count) {
    for (const Ref<T>& entry : list) {
      if (entry) entry->node().active(false);
    }
    while (static_cast<int>(list.size()) < count) {
      list.push_back(CreateInstance(pfb, pfb->node().parent()));
    }
  }
  template <class T, class D>
  static void NewCustomItemListEx2(std::vector<Ref<T>>& list, const T* pfb,
                                   const std::vector<std::shared_ptr<D>>& items) {
    if (!pfb) return;
    NewCustomItemList(list, pfb, static_cast<int>(items.size()));
    for (std::size_t i = 0; i < items.size(); ++i) {
      if (list[i]) ShowItem(*list[i], items[i]);
    }
  }
  template <class T>
  static void NewCustomItemListEx(std::vector<Ref<T>>& list, const T* pfb,
                                  const std::vector<ItemPtr>& items) {
    NewCustomItemListEx2(list, pfb, items);
  }
  // Each item has a template of its own; the old copies are destroyed.
  template <class T>
  static void NewCustomItemListEx(std::vector<Ref<T>>& list, const ItemPrefabDlg& pfbs,
                                  const std::vector<ItemPtr>& items) {
    if (!pfbs) return;
    for (const Ref<T>& entry : list) {
      if (entry) entry->node().destroy();
    }
    list.clear();
    for (const ItemPtr& item : items) {
      const Ref<T> entry = static_cast<T*>(Clone(typeOf<T>(), pfbs(item)));
      if (!entry) continue;
      list.push_back(entry);
      ShowItem(*entry, item);
    }
  }
  static void AutoSetStars(std::vector<Ref<Node>>& list, const Node* pfb, int stars);

  // Names. What is unknown has the empty name, if not said otherwise.
  static std::string ConvertResourceType2Constant(Resource type);  // of its picture
  static std::string ConvertResourceType(Resource type);
  static std::string ConvertResourceName(const std::string& word);  // "gem", "oil", "iron", "gold"
  static std::string ConvertDamageType(DamageType type);
  static std::string ConvertTargetType(Targets type);
  static std::string ConvertFavoriteTarget(FavoriteTarget target);
  static std::string ConvertSoldierName(const std::string& name);
  static std::string ConvertBuildingName(const std::string& name);
  static std::string ConvertShopCatalog(ShopUI_CategroySk category);
  static std::string ConvertRank2RankBackground(int rank);
  static std::string ConvertJob(int job);
  static int ConvertJobSortOrder(int job);  // -1 when unknown
  static std::string GetArmyTypeName(ArmyType type);
  static std::string GetArmyTypeName(Conf::PetProfessionType type);
  static std::string GetDamageTypeName(Conf::PetAttackType type);
  static std::string Id2Name(int objectId);
  static std::string GetHeroName(int heroId);
  static std::string GetItemHeroNames(const std::string& itemCode);
  static std::string GetCategoryName(int part);
  static std::string GetPropertyName(int attribute);
  static int SecondToHour(int seconds) { return seconds / 3600; }

  // Who may join an alliance: one of six options, the code for it, and the points it asks for.
  static int ConvertJoinEmpireRequirement(int option);
  static int ConvertJoinEmpireRequirementInv(int code);
  static int CalculateJoinEmpireRequirement(int code);
  static bool HasPermissionOfInvited();

  // Lists that the server writes as "1|2|3"; none when nothing is in them. See text::splitInts.
  static std::shared_ptr<Array<int>> ConvertServerStringToIntArray(const std::string& text);
  template <class E>
  static std::shared_ptr<std::vector<E>> ConvertServerStringToEnumArray(const std::string& text) {
    const auto values = EnumValues(enumOf<E>(), text);
    if (!values) return nullptr;
    const auto list = std::make_shared<std::vector<E>>();
    for (int value : *values) list->push_back(static_cast<E>(value));
    return list;
  }

  // Searching and masking; patterns are in lower case.
  static void GetNextVal(const std::u32string& pattern, std::vector<int>& next);
  static int KMP(const std::u32string& text, const std::u32string& pattern,
                 const std::vector<int>& next, int start);
  static int KMP(const std::u32string& text, const std::u32string& pattern, int start);
  // Masks with one "*" a letter; not only the first match if isRecursion.
  static std::string Replace(const std::string& text, const std::string& pattern, bool isRecursion);
  // For several patterns in turn: `lowered` is the whole text before any masking.
  static std::string Replace(const std::string& text, const std::string& lowered,
                             const std::string& pattern, bool isRecursion);

  static std::string CalculateMd5(std::string_view bytes);
  static std::string CalculateMd5(int number);
  static std::string CalculateFileMd5(const std::string& path);
  // Fills public fields from the elements of the same names; throws when a number is none.
  template <class T>
  static std::shared_ptr<T> MonoXmlToObject(const std::string& xml) {
    const auto object = std::make_shared<T>();
    FillFromXml(typeOf<T>(), object.get(), xml);
    return object;
  }

  // Widgets below a root, by path. A missing one is left out.
  static Ref<Label> SetLabel(Node* root, const std::string& name, const std::string& text);
  static Ref<Image> SetSprite(Node* root, const std::string& name, const std::string& spriteName);
  static void AutoSetLabel(Node* root, const std::string& name, const std::string& text);
  static void AutoSetSprite(Node* root, const std::string& name, const std::string& spriteName);
  static void AutoSetCustomAtlas(Image* sprite, const std::string& spriteName);
  static void AutoSetAtlasBySprite(Image* sprite, const std::string& spriteName);
  static void SetGray(Node* root, float grey, bool recursive);
  static void SetSpriteGray(Node* root, float grey, bool recursive);
  static Ref<Node> GetUiGameObject(Node* root, const std::string& name);
  static Ref<Node> SetUiGameObject(Node* root, const std::string& name, bool show);
  static float GetWidgetRightPos(const Widget* widget);
  static void SetObjectToTargetPosition(Node* object, const Node* target);
  static std::vector<Ref<Camera>> SetSceneCameras();  // switches them off
  static void ResetSceneCameras(const std::vector<Ref<Camera>>& cameras, bool active);
  static void SetLadderIcons(Image* background, Label* levelText, int ladderLevel);
  static void SetLadderIcons(Image* background, Image* levelSprite, int ladderLevel);
  static void SetUnionInfo(const protocol::s2c::Scmd30010_NewMsgUnionInfo* info, Image* banner,
                           Label* name);

  // An item's attributes, and how they compare with those of another one.
  static std::string GetEquipmentsDesc(const ItemPtr& one, const ItemPtr& other, Color color);
  static float GetBenefitVal(EConfig::Attrs att, const Benefits& benefits);
  static float GetBenefitExtraVal(EConfig::Attrs att, const Benefits& benefits);
  static float GetBenefitSmithVal(EConfig::Attrs att, const Benefits& benefits);
  static std::vector<CompValRef> GetCompPropertyVals(const Benefits& benefits,
                                                     const std::string& color,
                                                     const Benefits* compared);
  static std::vector<CompValRef> GetCompProperties(const Benefits& benefits,
                                                   const std::string& color,
                                                   const Benefits* compared);

 private:
  static Component* OpenScreen(const Type& type, const Node* pfb, Node* tRoot,
                               const std::string& abName, const std::string& uiName);
  static Component* OpenResScreen(const Type& type, Node* tRoot, const std::string& uiName);
  static Component* Clone(const Component* pfb, Node* parent, Vec3 position, Vec3 scale);
  static Component* Clone(const Type& type, const Node* pfb);  // beside it; none without the type
  template <class T, class D>
  static void ShowItem(T& icon, const std::shared_ptr<D>& item) {
    icon.itRef = item;
    icon.refresh(0);
    icon.node().active(true);
  }
  static std::shared_ptr<std::vector<int>> EnumValues(const EnumType& type,
                                                      const std::string& text);
  static void FillFromXml(const Type& type, void* object, const std::string& xml);
  DESCRIBED(QuvUIUtility)
};
