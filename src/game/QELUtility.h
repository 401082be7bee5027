// What all screens and scenes share: the map's cells, times and prices, and small helpers for
// objects, items and chat messages.
//
// The map is seen at two resolutions: cells for buildings (44 x 44, of size 1) and cells for units
// (132 x 132, a third as wide). Column x grows with the world's x, row y against the world's z.
#pragma once

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "game/map/MapPos.h"
#include "game/player/Resource.h"

class Image;
class MagicPredefinedData;
class Material;
class Node;
class Renderer;
enum FavoriteTarget : int;
enum QELObjectID : int;
struct AchievementPreData;
struct BuildingData;
struct DecorationPreData;
struct ItemConfig;
struct NaturalPredefinedData;
struct RecAchievementPreData;
struct RobResourceLimitPreData;
struct ServerStatePreData;
struct SkillPredefinedData;
struct TemplePreData;
struct VipPackPredefineData;
struct VipPrevilegePredefineData;
namespace Inv {
struct Item;
}
namespace protocol::s2c {
struct Scmd30010_NewGeneralMessage;
}

// Which cells are meant.
enum ObjectType : int { OT_Building = 0, OT_Avatar = 1 };

enum class QELPurchaseType : int { Gem = 0, Gold = 1, Food = 2, Iron = 3, Cash = 4 };

class QELUtility {
 public:
  static constexpr int MapWidth = 44, MapHeight = 44;
  static constexpr int HalfMapWidth = 22, HalfMapHeight = 22;
  static constexpr int BuildAreaWidth = 42, BuildAreaHeight = 42;
  static constexpr int SubTileCount = 3;  // unit cells along a building cell
  static constexpr float TileSize = 1;
  static constexpr float SubTileSize = 0.33333334f;
  static constexpr int LEVEL_MAX = 3;
  static constexpr int IPerfectPercent = 100;
  static constexpr float OneHundred = 100;
  static inline const Vec3 LeftTop{-22, 0, 22};

  // Cells and places. A cell's number is x + y * the cells of a row.
  static MapPos WorldPosToMapPos(Vec3 pos, ObjectType ot);
  static Vec3 MapPosToWorldPos(const MapPos& cell, ObjectType ot);  // the cell's centre
  static int TwoDimenToOneDimen(const MapPos& cell, ObjectType ot);
  static MapPos OneDimenToTwoDimen(int pos, ObjectType ot);
  static int WorldPosToOneDimen(Vec3 pos, ObjectType ty);
  static Vec3 OneDimenToWorldPos(int lefttop, ObjectType ty);
  static MapPos ConvertMicroToMacro(const MapPos& cell);
  static std::vector<MapPos> ConvertMacroToMicro(const MapPos& cell);        // all nine
  static std::vector<MapPos> ConvertMacroCenterToMicro(const MapPos& cell);  // the middle one
  static Vec3 LeftTopToBuildingPos(const MapPos& leftTop, int width, int height);
  static Vec3 LeftTopToBuildingPos(const MapRect& rect);
  static Vec3 DeltaMapPosToWorldPos(const MapPos& delta);
  static float Distance(Vec3 a, Vec3 b);                  // squared, on the ground
  static int Distance(const MapPos& a, const MapPos& b);  // in steps
  static bool InAttackRange(Vec3 a, Vec3 b, float range);
  static bool InAttackRange(Vec3 a, Vec3 b, float range, float forbidRange);
  static Vec3 GetNearestPos(Vec3 start, Vec3 end, float minDs);  // this much short of the end
  // Every cell that a straight line touches.
  static std::vector<MapPos> Bresenham_SuperCover(const MapPos& start, const MapPos& end);

  // Times, in the player's language: at most two parts, such as days and hours.
  static int ConvertToSec(int day, int hour, int minute, int second);
  static std::string ConvertToString(int day, int hour, int minute, int second);
  static std::string ConvertToString(int sec);
  static std::string ConvertToStringShort(int sec);  // "01:02:03"
  // The usual formats are texts too, so each language has its own.
  static std::string ConvertUnixTimestamp(int time, const std::string& fmt = "yyyy-MM-dd HH:mm");

  // Levels.
  static int PlayerExp2Level(int exp, float& ratio);  // the part of the level that is reached
  static int PlayerExp2Level(int exp);
  static int CalcExp(int level);  // from this level to the next
  static int TotalExpFromlv1(int level);
  static int CalcHeroExp(int level);
  static int CalcHeroLevel(int curLv, int curExp, int addExp);
  static int BuildingUpgradeExp(int level, int cost);
  static int GetEmpireCapacity(int empireLevel);

  // Prices, in gems if not said otherwise.
  static int ConvertTimeToGem(int sec);
  static int ConvertTrainTimeToGem(int sec);
  static int ConvertTrainTimeToGemEx(int sec);
  static int ConvertResourceToGem(int num);  // gold or food
  static int ConvertResourceIronToGem(int num);
  static int GetMatchCost(int townCenterLevel);  // gold for one search for an opponent
  static int sMatchRatio();                      // its factor, from the server; 1 at first
  static void sMatchRatio(int ratio);
  static int Price4VipLevel(int level);  // what must have been paid in all
  static int GetTotalRobMaxCount(int townCenterLevel);
  static int GetCollectorRobMaxCount(int townCenterLevel);

  // Objects.
  struct AvatarStruct {
    Ref<Node> prefab;  // none when the troop has no template
    Ref<Material> mat;
    Ref<Renderer> render;
    DESCRIBED(AvatarStruct)
  };
  static bool IsLetterDecoration(int objectID);
  static bool IsFavoriteType(FavoriteTarget ft, int objectID);
  static std::shared_ptr<BuildingData> GetBuildingData(int objectID);
  static Node* GetMagicPrefab(QELObjectID objectID, int level);
  static Node* GetArmyPrefab(QELObjectID objectID, int level);
  static AvatarStruct& GetArmyStruct(QELObjectID objectID, int level);
  static void FreeArmyMat();
  static std::string GetAvaterMaterial(int avaterID, int level);

  // Widgets.
  struct BoundsRect {
    Vec3 positon, scale = Vec3::one();
    DESCRIBED(BoundsRect)
  };
  static void SetLayer(Node* root, int layer);
  static void SetSpritePerfectScale(Image* sprite, float refWidth);
  static void SetSpritePerfectScale(Image* sprite, Vec2 refSize);  // never enlarges
  // How a tree of widgets fits into a box.
  static BoundsRect GetConstrainBounds(Node* root, Vec2 refSize);

  // Items and resources.
  static std::string GetItemName(const ItemConfig* itCf);
  static std::string GetItemName(const Inv::Item* it);
  static std::string GetItemName(const std::string& item_code);
  static std::string GetItemNameCN(const ItemConfig* itCf);  // in Chinese
  static std::string GetItemNameCN(const std::string& item_code);
  static Resource ConvertPurchaseTypeToRes(QELPurchaseType type);
  static std::string ConvertServerResName(Resource r);
  static std::string ConvertServerGiftName(int gid);
  static bool CheckEnoughResource(Resource res, int cost);

  // Takes over plain fields of the same name and type; true when one was different.
  static bool CloneSameProperties(const VqJson::AnyRecord& target, const VqJson::AnyRecord& source);

  // None when the text is no JSON object.
  template <class T>
  static std::shared_ptr<T> ParseJsonObject(const std::string& jstr) {
    const JsonValue value = VqJson::RuntimeJSON::jsonDecode(jstr);
    if (!value.map()) return nullptr;
    return VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<T>(value);
  }
  template <class T>
  static T ParseJsonArray(const std::string& jstr) {
    const JsonValue value = VqJson::RuntimeJSON::jsonDecode(jstr);
    if (!value.list()) return {};
    return VqJson::JsonDataReflector::Instance()->getCustomGenericObjectFromArray<T>(value);
  }

  // None for a type without a class.
  static std::shared_ptr<protocol::s2c::Scmd30010_NewGeneralMessage> GetNewMsgFromJosnData(
      int type, const JsonValue& has);

  template <class T>
  static std::vector<T> RandomSortList(const std::vector<T>& srcLst) {
    std::vector<T> sorted;
    for (const T& item : srcLst) {
      sorted.insert(sorted.begin() + Random::between(0, static_cast<int>(sorted.size())), item);
    }
    return sorted;
  }

  // Files of this device.
  static std::string DocumentsDir();
  static void SaveToDocuments(const std::string& filename, const std::string& bts);
  static std::optional<std::string> ReadFromDocuments(const std::string& filename);
  static std::string EncryptoString(int keyInt, const std::string& srcStr);
  static std::string DecryptoString(int keyInt, const std::string& bts);

  // Settings, loaded when they are first asked for.
  static AchievementPreData* GetAchievementPreData();
  static RecAchievementPreData* GetRecAchievementPreData();
  static VipPrevilegePredefineData* GetVipPreData();
  static VipPackPredefineData* GetVipPackPreData();
  static NaturalPredefinedData* GetNaturalPreData();
  static DecorationPreData* GetDecorationPreData();
  static SkillPredefinedData* GetSkillPreData();
  static TemplePreData* GetTemplePreData();
  static ServerStatePreData* GetServerStatePreData();
  static RobResourceLimitPreData* GetRobResLimitPreData();
  static MagicPredefinedData* GetMagicPreData();
  DESCRIBED(QELUtility)
};
