// What a player owns or has reached besides the base and the bag: purchases and the VIP level.
#include "backend/Operations.h"

static json getBought(Call& call) { return {{"ret", true}, {"items", call.player()["bought"]}}; }

static json getVip(Call& call) { return {{"vip", call.player()["vip"]}}; }

static json getChallenge(Call& call) { return call.player()["challenge"]; }

static const Operations belongings{
    {"shop.getItems", getBought},
    {"vip.getVip", getVip},
    {"union.getUserChallenge", getChallenge},
};
