// All skins: the player's, the current opponent's, and those of an attacker whose battle is played
// back. It answers who wears what and what that adds in battle, sends the requests, and tells
// screens and scripts of every change. Moves within the bag count at once and are sent together
// later.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/CustomObserverProxy.h"
#include "core/patterns/Singleton.h"
#include "heroes/data/ServerSkinData.h"

class ScriptFunction;
class ScriptTable;
class ZVSnsEvent;
enum class EConfig_Parts : int;

namespace QuvData {

class InvBaseSkinEvent;
class InvLuaSkinEvent;
class LuaObserverProxy;
struct RuntimeBenefitData;

class SkinDataManager : public Gof::Singleton<SkinDataManager> {
 public:
  using SkinPtr = std::shared_ptr<Inv::SkinData>;
  using ItemPtr = std::shared_ptr<Inv::Item>;
  using MapPtr = std::shared_ptr<JsonMap>;
  using ObserverList = Gof::CustomObserverProxy<ServerSkinData>;

  static constexpr const char* cNewSkinKey = "NewSkinSystem";
  static constexpr const char* cLuaModuleName = "UiFixed.SkinDataManager";
  static constexpr int cMaxSkins = 200;  // cells of the bag

  // Constants of the game.
  bool IsSkinsReleased() const;
  bool NewSkinSystem() const;

  const std::shared_ptr<PlayerSkinData>& PlayerData() const { return mPlayerData; }
  const SkinList& PlayerSkinList() const;  // empty before the login

  // From replies.
  void SetPlayerSkinData(const MapPtr& map);
  void SetBattleLogSkinData(const MapPtr& map);
  void SetOppoRoleVarSkinData(const MapPtr& map);
  void SetOppoOrNpcSkinData(const MapPtr& map);
  void ReadMailData(const MapPtr& map);
  bool SyncServerSkinList(const SkinList& list);  // true when anything changed
  void SyncServerSkinDataForLua(const MapPtr& map);
  std::shared_ptr<ServerSkinData> DoServerBaseSkinEvent(
      const std::shared_ptr<InvBaseSkinEvent>& evt);

  // Of the player or the opponent. In a replay, isPlayer means the attacker.
  SkinPtr FindSkinDataByHero(int heroId, EConfig_Parts part, bool isPlayer) const;
  SkinPtr FindSkinDataByBagPos(int cell, bool isPlayer) const;
  SkinList FindSkinListByHero(int heroId, bool isPlayer) const;
  RuntimeBenefitData CalculateSkinBenefits(int heroId, bool isPlayer) const;
  SkinPtr FindSkinDataByUid(const std::string& guid) const;
  SkinPtr RemoveSkinDataByUid(const std::string& guid);
  int EmptyPos() const;            // the first free cell; -1 for none
  int GetLastBagPosition() const;  // behind the last one taken

  // News.
  const std::shared_ptr<ObserverList>& ObserverProxy();
  const std::shared_ptr<LuaObserverProxy>& LuaProxy();
  void DoClientNotify(const std::shared_ptr<ServerSkinData>& data, const MapPtr& replyMap);
  void ForceDoClientNotify(int code);
  void DoClientNotifyLegacy(int code);
  void DoLuaNotify(const std::shared_ptr<ServerSkinData>& data, const MapPtr& replyMap);

  // Requests.
  void SendMoveSkinsEvent();  // what was moved since the last time
  void SendEquipSkinEvent(const ItemPtr& item, int heroId);
  void SendUnequipSkinEvent(const ItemPtr& item, int cell);  // below 0 the first free one
  void SendDeleteSkinEvent(const ItemPtr& item);
  void SendCompoundSkinEvent(const ItemPtr& soul);
  bool SendEnhanceLevelSkinEvent(const ItemPtr& target, const ItemPtr& used);
  void SendSacrificeSkinEvent(const ItemPtr& target, const std::vector<ItemPtr>& usedList);
  void SendIntegrateSkinEvent(const ItemPtr& book, const ItemPtr& used);
  void SendRefineSkinEvent(const ItemPtr& target, const ItemPtr& used);
  bool SendDecomposeSkinsEvent(const std::vector<ItemPtr>& list);
  std::shared_ptr<InvLuaSkinEvent> SendLuaSkinEvent(const std::string& apiName,
                                                    const std::shared_ptr<ScriptFunction>& function,
                                                    const std::shared_ptr<ScriptTable>& table);

  // Within the bag.
  void MoveItem(const ItemPtr& item, int cell);
  void SwapItems(const ItemPtr& a, const ItemPtr& b);
  void SortBagSkins();

  // For scripts: the same without the server.
  void SendCompoundSkin(const ItemPtr& soul);
  void AddClientSkin(const std::string& itemCode);
  void SendEnhanceSkin(const ItemPtr& skin, const ItemPtr& used);
  void RemoveClientSkin(int cell);

 private:
  const PlayerSkinData* RuntimeSkinData(bool isPlayer) const;  // none when it is empty
  void SetRuntimePlayerSkinData(const MapPtr& map, bool isPlayer, bool inReplay);
  void SetRoleVarSkinDataByKey(const MapPtr& map, const std::string& key, bool isPlayer,
                               bool inReplay);
  PlayerSkinData& Own();  // made when it is missing
  bool DoCompoundSkin(const ItemPtr& soul);
  void Send(const std::shared_ptr<InvBaseSkinEvent>& evt, bool tellFailure);
  void OnAnswered(const std::shared_ptr<InvBaseSkinEvent>& evt, bool tellFailure);
  void RestoreWhenRefused(InvBaseSkinEvent& evt, const SkinList& skins);

  std::shared_ptr<PlayerSkinData> mPlayerData;
  std::shared_ptr<PlayerSkinData> mLogPlayer;
  std::shared_ptr<PlayerSkinData> mOppoData;
  std::shared_ptr<ObserverList> mObvProxy;
  std::shared_ptr<LuaObserverProxy> mLuaProxy;
  DESCRIBED(SkinDataManager)
};

}  // namespace QuvData
