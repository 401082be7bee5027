// An alliance challenge in the window of the alliances. It begins the battle or the sweep, or says
// why it is closed. Challenges come with the program or from the dungeon table.
#pragma once

#include "ui/controls/UIDisabled.h"

class EmpireAndRankUI;
class Image;
class Label;
class ZVSnsEvent;
enum Resource : int;
struct LevelSaveData_Challenge;
namespace Conf {
struct ChallengeConf;
}

class EmpireChallengeCard : public UIDisabled2 {
 public:
  Ref<Label> m_Title;
  Ref<Image> m_ResourceIcon;
  Ref<Label> m_ResourceCount;

  // Both give the text by which the cards are sorted.
  std::string Init(EmpireAndRankUI* root, const std::shared_ptr<LevelSaveData_Challenge>& data,
                   int index, bool canChallenge);
  std::string Init(EmpireAndRankUI* root, const std::shared_ptr<Conf::ChallengeConf>& data,
                   int index, bool canChallenge);
  void Enable() override;
  void Disable() override;
  void Disable(const std::string& txt);

  void OnChallengeClick();
  void OnNewChallengeClick();
  void OnSweepClick();
  void OnNewSweepClick();
  void EnterSingleBattle();
  void OnSingleMapDataReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void CloudFadeInEnd();

 private:
  void ShowReward(Resource resource, int count);
  std::string Show(int townLimit, int allianceLimit, const std::string& name, int index,
                   bool canChallenge);
  static bool HasRoom();  // in the bag
  bool CanFight() const;
  bool CanSweep() const;
  void Begin();

  bool mEnable = false;
  std::shared_ptr<LevelSaveData_Challenge> mData;  // one of these two
  std::shared_ptr<Conf::ChallengeConf> mNewData;
  Ref<EmpireAndRankUI> mMessageReceiver;
  DESCRIBED(EmpireChallengeCard)
};
