// "Damage: 12", with the colon of the player's language.
#pragma once
#include <string>

std::string labelled(const std::string& label, const std::string& value = "");
