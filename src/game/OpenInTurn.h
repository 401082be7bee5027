// What opens by itself (news, a lesson, an invitation ...) opens here, one thing after the other:
// once the player is in his city, no answer is awaited, and no clouds, lesson, guide or question
// stand there, nor the window that came before. Whoever waits asks for none of that himself. What a
// player has opened hinders only those who say so. Nothing that waits is dropped before the session
// ends.
#pragma once

#include "engine/lang/Delegate.h"

class Node;

// Opens it and returns its window; none when there was nothing to open, or no window to wait for.
using Opening = Delegate<Node*()>;

// Among those that wait: a hero whom the player has just got, and what has happened before the
// login, come before all others, and a lesson after them, because it leads him away.
enum class Turn { First, Usual, Last };

// What cannot open yet lets the others pass.
void openInTurn(const Opening& open, Turn turn = Turn::Usual,
                const std::function<bool()>& canOpen = {});

// A message to the player.
void tellInTurn(const std::string& message, const std::string& title);
