// What a player can spend: "gem", "gold", "oil" (food), "iron" and the coins.
#pragma once

#include "backend/Operations.h"

json resources(const json& player);  // all of them, as replies tell the game
constexpr int notEnough = -30005;
// Refuses when there is less; some operations have a code of their own for that.
void pay(json& player, const std::string& resource, int price, int tooFew = notEnough);
void earn(json& player, const std::string& resource, int number);
// Of points that games upload: they count from the next login on.
void earnLater(json& player, const std::string& points, int number);
// As tables call them: "RESOURCE_Food" and "Food" are "oil", and so is 1.
std::string resourceNamed(const json& inTable);
float gemFactor(Call& call);  // of prices in gems: see rules::withFactor

// Energy comes back by itself. energy.json tells how fast, and the state keeps that, too.
void regainEnergy(Call& call, json& state, const char* kind);
int achievementsDone(Call& call);  // steps of all achievements

int nextNumber(json& last, int first = 1);  // after the last one that was given
int dice(int below);                        // 0 to below - 1
// The place of one of the weights, each with the chance that it has among them.
int draw(const std::vector<int>& weights);
// Another one than before, where there is any: nobody pays for what he has.
json drawOther(const json& before, const std::function<json()>& draw);
