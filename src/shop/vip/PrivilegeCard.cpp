#include "shop/vip/PrivilegeCard.h"

DESCRIBE(PrivilegeCard, Component) {}
