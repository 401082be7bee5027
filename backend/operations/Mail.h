// Letters with gifts.
#pragma once

#include "backend/Operations.h"

// "gem", "gold", "oil" and "iron" with their numbers, and "items": [{"item_code", "stack"}].
void sendMail(json& player, const std::string& text, const json& gifts);
