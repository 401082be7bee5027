/*
 * Limits how often the player may speak in the guild, world and recruiting channels. init reads
 * the waiting times, Click grants a message and starts the wait, and onStep ends it once the time
 * has passed.
 */
#include "social/horns/ButtonEnableCD.h"

#include "config/core/GameplayConfManager.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "social/legacy_chat/ChatCDCnf.h"

using Conf::LangMappingKeys;

DESCRIBE(ButtonEnableCD, Component) {}

void ButtonEnableCD::init() {
  // Without a configuration the default text of ChatCDCnf is used.
  const auto settings = Conf::GameplayConfManager::Instance()->GetConfig<ChatCDCnf>();
  const std::vector<std::string> parts =
      text::split(settings ? settings->chat_cd : ChatCDCnf().chat_cd, '|');
  Channel* const channels[] = {&guild, &world, &recruit};
  for (std::size_t i = 0; i < std::size(channels); ++i) {
    *channels[i] = {};
    // The parts follow the order of channels: "5|10|30" gives guild 5, world 10 and recruit 30. A
    // missing part leaves the length at 0.
    if (i < parts.size()) text::parse(parts[i], channels[i]->length);
  }
}

void ButtonEnableCD::onStep() {
  for (Channel* const channel : {&guild, &world, &recruit}) {
    if (!channel->runs) continue;
    channel->passed += Clock::stepTime();
    if (channel->passed >= static_cast<float>(channel->length)) {
      channel->passed = 0;
      channel->runs = false;
    }
  }
}

bool ButtonEnableCD::Click(Channel& channel, int number) {
  // A refused click shows the tip and does not restart the wait.
  if (channel.runs) {
    getTip(number);
    return false;
  }
  channel.runs = true;
  channel.passed = 0;
  return true;
}

std::string ButtonEnableCD::getTip(int number) {
  std::string tip = LangMappingKeys::GetString("Chat_CD");
  const Channel* const channels[] = {&guild, &world, &recruit};
  // Channel numbers start at 1. With a length of 30 and 12 passed the tip says 18; for other
  // numbers the text stays unformatted.
  if (number >= 1 && number <= 3) {
    const Channel& channel = *channels[number - 1];
    tip = text::format(tip, {num::toInt(static_cast<float>(channel.length) - channel.passed)});
  }
  showRedTip(tip, 2);
  return tip;
}
