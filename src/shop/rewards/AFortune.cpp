#include "shop/rewards/AFortune.h"

DESCRIBE(AFortune, Component) {}

DESCRIBE_ENUM(AFortune::FStatus) { MEMBERS(); }
