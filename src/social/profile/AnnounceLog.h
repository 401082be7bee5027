// News of the game.
#pragma once

#include "engine/object/Component.h"
#include "ui/windows/QuvUIBase.h"

class Display;
class Image;
class Label;
struct Announcement;

class AnnounceCardUI : public Component {
 public:
  Ref<Label> txtTitle, txtMessage;
  Ref<Image> backGround;

  void InitAnnounce(const Announcement& announce);
  void InitAnnounce(const std::string& title, const std::string& message);
  // Set by InitAnnounce and read afterwards to place the next card.
  float Height = 0;
  DESCRIBED(AnnounceCardUI)
};

class AnnounceLog : public QuvUIBase {
 public:
  // Upper limit on the cards shown; further news are left out.
  int LogNum = 10;
  Ref<AnnounceCardUI> pfbCard;
  Ref<Node> cardRoot;

  void Display();
  void SendGetNews();
  void DisplayAnnounce();
  // Waits for delay seconds, then builds the cards.
  Routine AynscDisplayAnnounce(float delay);
  void OnClickClose();
  void OnUpdateLanguage();

 private:
  void Clear();

  Ref<Node> mGoLag;  // while the news are on their way
  // The cards built by DisplayAnnounce, kept so that Clear can destroy them.
  std::vector<Ref<AnnounceCardUI>> announceList;
  DESCRIBED(AnnounceLog)
};
