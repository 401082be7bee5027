// How soon the player may speak again in each channel.
#pragma once

#include "engine/object/Component.h"

class ButtonEnableCD : public Component {
 public:
  void init();
  void onStep() override;
  // True: he may, and the time begins anew.
  bool ClickEmpireCD() { return Click(guild, 1); }
  bool ClickWorldCD() { return Click(world, 2); }
  bool ClickRecruitCD() { return Click(recruit, 3); }
  bool EmpireCanSend() const { return !guild.runs; }
  bool WorldCanSend() const { return !world.runs; }
  bool RecruitCanSend() const { return !recruit.runs; }
  std::string getTip(int number);  // of the channel; shows it too

 private:
  struct Channel {
    int length = 0;  // seconds
    float passed = 0;
    bool runs = false;
  };
  bool Click(Channel& channel, int number);

  Channel guild, world, recruit;
  DESCRIBED(ButtonEnableCD)
};
