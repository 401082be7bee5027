// The base of the brackets of a championship. It shows the season's round and its end, opens the
// player's own pairing, begins its battle after all checks, and plays the replays of others.
//
// Its source is split: the view itself, _Battle (the way into a battle, a replay or the editor).
#pragma once

#include "core/files/FileDownloadManager.h"
#include "engine/object/Component.h"

class Label;
class Node;
namespace QelPet {
struct PlayerInfo;
}

namespace Championship {

class UIChampionshipCard;
class UIPopupBattleLogView;
class UIPopupMyBattleView;
struct ChampionBattleData;
struct ChampionBuyData;
struct ChampionshipScoreBoardData;
struct PlayerPosition;

class UIChampionshipVsView : public Component, public ZVTools::IFileDownload {
 public:
  enum class GroupPhase : int { None = 0, Group16 = 1, Group32 = 2, QuarterFinal = 3 };
  using PositionPtr = std::shared_ptr<PlayerPosition>;
  using PositionList = std::vector<PositionPtr>;
  using CardList = std::vector<Ref<UIChampionshipCard>>;
  using BoardPtr = std::shared_ptr<ChampionshipScoreBoardData>;

  // Rounds.
  static constexpr int cQualifiersRound = 2;
  static constexpr int cQuarterFinalRound = 5;
  static constexpr int cChampionshipRound = 7;  // the champion is found

  Ref<Label> txtTitle, txtDesc, txtGroup, txtNextStatusTime;
  std::vector<std::string> strRounds;  // keys of their names, from 0 on
  Ref<Node> btnMyBattle;
  Vec3 popupPosition{0, 0, -20};

  // One bracket is open at a time.
  template <class View>
  static Ref<View> Open(const BoardPtr& dt) {
    const TemplateNames names{View::UIResName, View::UIPetResName, View::UIPetCrossResName};
    return dynamic_cast<View*>(Open(typeOf<View>(), names, dt));
  }
  static void Close();
  static void Show();  // again, after a visit to an opponent

  void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;
  virtual void Init(const BoardPtr& dt);
  virtual void InitView();
  virtual void InitMatchGroupPhase();
  virtual Ref<UIPopupMyBattleView> OnMyBattleViewOpen(const PositionPtr& winner,
                                                      const PositionPtr& loser);
  virtual Ref<UIPopupBattleLogView> OnBattleLogViewOpen(const PositionPtr& winner,
                                                        const PositionPtr& loser);

  void OnCloseClick();
  void OnDescClick(Node* go);  // the button of a card, for the battle that led there
  void OnMyBattleClick();
  void OnMatchDescClick();
  void OnRuleDescClick();
  void OnInfoClick();
  void OnMapEditorClick(Node* go);
  void OnGoBattleClick(Node* go);
  void OnReplayClick(const PositionPtr& dt);
  void OnChampionshipMapViewTrigger(const std::shared_ptr<ChampionBattleData>& dt);

  // The first one that fits, or none.
  static PositionPtr GetPlayerPosition(const PositionList& srcLst, const std::string& cid);
  static PositionPtr GetOppoPositionData(const PositionList& srcLst, const std::string& uid,
                                         int round);
  static std::shared_ptr<QelPet::PlayerInfo> GetPlayerInfo(
      const std::vector<std::shared_ptr<QelPet::PlayerInfo>>& srcLst, const std::string& uid);
  static Ref<UIChampionshipCard> GetChampionshipCard(const CardList& srcLst, const std::string& id);
  static void ClearPositionView(const CardList& srcLst);

 protected:
  void ShowCards(const CardList& cards, bool ownReplaysOnly);

  BoardPtr mData;
  GroupPhase mGroup = GroupPhase::None;
  PositionPtr mWinner, mLoser;  // the player, and his opponent in this round

 private:
  struct TemplateNames {
    const char *players, *pets, *petsOfAllServers;
  };
  static UIChampionshipVsView* Open(const Type& kind, const TemplateNames& names,
                                    const BoardPtr& dt);

  bool CheckMustArmy() const;
  bool CheckIncludeArmy() const;
  void BuyChallenge();
  void OnBuyChallengeReceived(const std::shared_ptr<ChampionBuyData>& dt);
  void StartReplay(const std::string& log);
  DESCRIBED(UIChampionshipVsView)
};

}  // namespace Championship
