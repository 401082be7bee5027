// Whichever of the two chats is in use: the setting NewChat decides.
#pragma once

#include "social/chat/NewChatManagerV2.h"
#include "social/legacy_chat/ChatManager.h"

bool newChat();

// Calls `act` with the chat in use, if it stands in the scene.
template <class Act>
void inChat(const Act& act) {
  if (newChat()) {
    if (const auto chat = NewChatManagerV2::instance()) act(*chat);
  } else if (const auto chat = ChatManager::instance()) {
    act(*chat);
  }
}

// A line of the older commands.
void showInChat(const std::shared_ptr<protocol::s2c::GeneralMessage>& line);
