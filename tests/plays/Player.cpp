#include "tests/plays/Player.h"

#include <sys/prctl.h>
#include <sys/socket.h>
#include <sys/wait.h>

#include <filesystem>
#include <iostream>
#include <thread>

#include "engine/camera/Camera.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/UiCamera.h"
#include "net/requests/ZVSnsEvent.h"
#include "tests/api/RunningGame.h"
#include "tests/plays/Encounter.h"
#include "tests/random_player/RandomPlayer.h"
#include "tests/random_player/WholePlayer.h"

namespace {

// The game's time runs faster than that of the server, which may need a while to answer.
bool comes(const std::function<bool()>& condition) {
  constexpr double ofGame = 10, ofServer = 5;  // seconds
  if (FrameLoop::runUntil(condition, ofGame)) return true;
  const auto end = std::chrono::steady_clock::now() + std::chrono::duration<double>(ofServer);
  while (std::chrono::steady_clock::now() < end) {
    std::this_thread::sleep_for(std::chrono::milliseconds(30));
    FrameLoop::run(1.0 / 30);
    if (condition()) return true;
  }
  return false;
}

// What the steps need to know of the time before them.
struct Memory {
  std::string name;
  Player::Place place;
  Amounts amounts;  // when he was last asked what has changed
  std::vector<std::string> sent, errors;
  std::string unheard;        // why the last click that came to nothing did
  bool losesAnswers = false;  // which the game logs as an error when he buys
  std::map<std::string, std::set<std::string>> seen;  // by the steps that noted it
};
Memory memory;

[[noreturn]] void fail(const std::string& why) { throw std::runtime_error(why); }

void remember() {
  if (Scene::name() == "2dtest") memory.amounts = Amounts::shown();
}

void home() {
  RunningGame::waitUntil([] {
    // The city may be under attack. The server fights that in real time.
    if (Driver::sees("dialogUI/Buttons/btnOK"))
      std::this_thread::sleep_for(std::chrono::milliseconds(30));
    return Scene::name() == "2dtest";
  });
  if (Scene::name() != "2dtest") fail("the login does not lead home:\n" + Driver::screen());
  Driver::wait(2);
  remember();
}

// Where a click reaches it, as soon as one does. "pfbIcon(Clone) #2" is the second of several with
// the same path.
Vec2 placeOf(const std::string& name) {
  const std::size_t sign = name.rfind(" #");
  int number = 0;
  const bool isNumbered = sign != std::string::npos && text::parse(name.substr(sign + 2), number);
  const std::string path = isNumbered ? name.substr(0, sign) : name;
  comes([&] { return Driver::sees(path); });
  if (!isNumbered) return Driver::placeOf(path);
  for (const Driver::Choice& choice : Driver::choices())
    if (choice.path.ends_with(path) && --number == 0) return choice.place;
  fail("there are fewer of them");
}

// Somebody who waits until it counts, and until clouds have gone.
void clickOne(const std::string& name) {
  const Ref<QELCamera> map = QELCamera::instance();  // none before the login
  Vec2 place;
  comes(
      [&] { return UiCamera::isMeant(place = placeOf(name)) && !(map && map->IsBattleUnseen()); });
  Driver::click(place);
}

void click(const std::string& names) {
  for (const std::string& name : text::split(names, std::string_view(" > "))) {
    clickOne(name);
    Driver::wait(0.5f);
  }
}

constexpr float clickTime = 2 / 30.0f;  // two frames

// Somebody who knows his way: "250 Train > Legionary > X". What isn't heard fails the play.
void pace(const std::string& words) {
  const std::size_t space = words.find(' ');
  const float pause = std::stof(words) / 1000 - clickTime;
  for (const std::string& name : text::split(words.substr(space + 1), " > ")) {
    const Vec2 place = placeOf(name);
    memory.unheard.clear();
    Driver::click(place);
    if (!memory.unheard.empty()) fail(memory.unheard);
    Driver::wait(pause);
  }
  Driver::wait(0.5f);
}

// "WHAT" twice, or one "X Y TIMES" after the other, five times a second.
void fast(const std::string& what) {
  constexpr float held = 2 / 30.0f, pause = 0.2f - held - clickTime;
  for (const std::string& part : text::split(what, " > ")) {
    std::istringstream read(part);
    float x = 0, y = 0;
    int times = 0;
    const bool isPlace = static_cast<bool>(read >> x >> y >> times);
    const Vec2 place = isPlace ? Vec2{x, y} : Driver::placeOf(part);
    for (int i = isPlace ? times : 2; i > 0; --i) {
      Driver::hold(place, held);
      Driver::wait(pause);
    }
  }
  Driver::wait(0.5f);
}

// While the game waits for an answer a cover takes what touches the screen anywhere.
void untilAnswered() {
  comes([] { return !ProcessingMask::IsActive(); });
}

Vec2 point(std::istringstream& numbers) {
  float x = 0, y = 0;
  numbers >> x >> y;
  return {x, y};
}

void drag(const std::string& way) {
  const std::vector<std::string> ends = text::split(way, std::string_view(" > "));
  if (ends.size() == 2) {
    Driver::drag(ends[0], ends[1]);
  } else {
    std::istringstream numbers(way);
    const Vec2 from = point(numbers);
    untilAnswered();
    Driver::drag(from, point(numbers));
  }
  Driver::wait(0.5f);
}

void tap(const std::string& numbers) {
  std::istringstream read(numbers);
  untilAnswered();
  Driver::click(point(read));
  Driver::wait(0.5f);
}

void hold(const std::string& what) {
  constexpr float time = 1;
  std::istringstream read(what);
  const Vec2 place = point(read);
  untilAnswered();
  read ? Driver::hold(place, time) : Driver::hold(what, time);
}

void tellServer(const char* page, const std::string& words) {
  const auto told = WebRequest::post(App::info().gateway + page, words);
  told->send();
  FrameLoop::runUntil([&] { return told->done(); });
}

// What the server has to tell at its time comes to the screens that are open. It ends the session
// of a game from which it hears nothing for long.
void pass(const std::string& seconds) {
  constexpr int atOnce = 20;
  for (int left = std::stoi(seconds); left > 0; left -= atOnce) {
    const int next = std::min(left, atOnce);
    tellServer("clock", std::to_string(next));
    Driver::wait(static_cast<float>(next));
  }
}

// Players who tap at random live faster than the server, whose clock they take along.
class SharedTime {
 public:
  void go() {
    const int ahead = static_cast<int>(Clock::realNow() - game_ - seconds(Steady::now() - real_));
    if (ahead < 1) return;
    game_ += ahead;
    tellServer("clock", std::to_string(ahead));
  }

 private:
  using Steady = std::chrono::steady_clock;
  static double seconds(std::chrono::duration<double> time) { return time.count(); }

  double game_ = Clock::realNow();
  const Steady::time_point real_ = Steady::now();
};

void startGame(std::string name, Player::Place place);

// Who has ended the game comes back.
void comeBack() {
  if (!App::ending()) return;
  App::end();
  startGame(memory.name, memory.place);
  home();
}

// From wherever the steps before have led.
void chance(const std::string& numbers) {
  std::istringstream read(numbers);
  unsigned seed = 1;
  int taps = 100;
  read >> seed >> taps;
  RandomPlayer player(seed);
  SharedTime time;
  while (taps-- > 0 && !App::ending()) {
    if (!player.tap()) fail("nothing leads on:\n" + Driver::screen());
    time.go();
  }
  comeBack();
}

// With nothing over it: a lesson leaves at most one of these free.
bool isAtHome() {
  return Driver::sees("AnchorButtomRight/Build") && Driver::sees("AnchorTopRight/Option");
}

// False when something comes in between: the next try is for that.
bool buildsWall() {
  const auto walls = [] {
    return QELCamera::instance()->buildSceneManager()->GetBuilding(BID_Wall).size();
  };
  const std::size_t before = walls();
  for (const char* const name :
       {"AnchorButtomRight/Build", "6D-Btn-Defenses", "BID_Wall", "BuildOrNot(Clone)/Confirm"}) {
    if (!Driver::sees(name)) return false;
    Driver::click(name);
    Driver::wait(0.7f);
  }
  // He has spent his gold, and may be asked whether he wants the next piece, too.
  for (const char* const name : {"btnPay", "BuildOrNot(Clone)/Cancel"})
    if (Driver::sees(name)) click(name);
  return walls() > before;
}

// From a battle, a visit or a replay, and out of the windows that had led there.
void goBack() {
  for (int i = 0; i < 60; ++i) {
    if (Driver::sees("Chat/Ground")) {
      Driver::click("Chat/MoveButton");
    } else if (isAtHome()) {
      return;
    }
    for (const char* const way :
         {"btnOK", "Return home", "To the map", "Continue", "Home", "End battle", "X"}) {
      if (!Driver::sees(way)) continue;
      Driver::click(way);
      break;
    }
    Driver::wait(0.5f);
  }
  fail("nothing leads home:\n" + Driver::screen());
}

// Leaves whatever is open, and tries something else where that leads nowhere, until he has built a
// piece of wall.
void settle() {
  constexpr std::array ways{
      "Skip", "Return home", "X",  "Cancel",   "Leave",
      "No",   "End battle",  "OK", "Continue", "FriendUI/AnchorButtomLeft/Home",
      "<"};
  RandomPlayer player(1);
  SharedTime time;
  std::string last;
  for (int i = 1; i < 200; ++i) {
    comeBack();
    if (isAtHome() && buildsWall()) return;
    const std::string screen = Driver::screen();
    const auto* const way = std::ranges::find_if(ways, Driver::sees);
    if (Driver::sees("m_InputBox") && Driver::sees("btnOK")) {
      Driver::click("m_InputBox");
      Driver::type(memory.name + "\n");
    } else if (way != ways.end() && screen != last && i % 5 != 0) {
      Driver::click(*way);
    } else if (!player.tap()) {
      break;
    }
    last = screen;
    Driver::wait(1);
    time.go();
  }
  fail("he does not get back to building in his city:\n" + Driver::screen());
}

// The device sleeps, which the game sees as one long frame.
void sleepFor(const std::string& seconds) {
  App::pause(true);
  tellServer("clock", seconds);
  FrameLoop::frame(std::stod(seconds));
  App::pause(false);
  Driver::wait(1);
}

// As somebody's payment that the shop has confirmed late.
void pay(const std::string& package) {
  static int number = 0;
  Form form;
  form.add("uid", PlayerManager::instance()->Player->GUID);
  form.add("package_id", package);
  form.add("transaction_id", fmt::format("late-{}", ++number));
  const auto told = WebRequest::post(App::info().gateway + "order", form);
  told->send();
  FrameLoop::runUntil([&] { return told->done(); });
}

void display(const std::string& numbers) {
  std::istringstream read(numbers);
  const Vec2 size = point(read);
  Display::resize(static_cast<int>(size.x), static_cast<int>(size.y));
  Driver::wait(0.2f);
}

// "Barracks", or the second of them: "Barracks 2". Trees and stones can be selected, too.
void select(const std::string& building) {
  std::istringstream words(building);
  std::string kind;
  std::size_t number = 1;
  words >> kind >> number;
  const auto* known = enumOf<QELObjectID>().member("BID_" + kind);
  if (!known) known = enumOf<QELObjectID>().member("NID_" + kind);
  if (!known) fail("there is no such kind of building");
  const auto scene = QELCamera::instance()->buildSceneManager();
  const auto all = scene->GetBuilding(static_cast<QELObjectID>(known->value));
  if (number > all.size()) fail(fmt::format("the city has {} of them", all.size()));
  if (!comes([] { return Driver::sees("Terrains/Ground"); })) fail("a window covers the city");
  scene->CancelSelect();  // also what is just being placed
  scene->Selected(&all[number - 1]->node());
  scene->UpdateBuildingOperate();
  Driver::wait(1);  // its buttons fly in once those of the last one have flown out
}

bool isShown(const Widget& one) {
  const Camera* const camera = Camera::drawing(one.node().layer);
  const Vec3 place = one.node().position();
  return camera && one.alpha() > 0.01f && one.node().worldScale().x > 0.01f &&
         Panel::shows(one.node(), place) && camera->pixels().contains(camera->toScreen(place).xy());
}

std::string textOf(const Label& label) {
  return text::replace(text::trim(Label::withoutMarkup(label.text())), "\n", " ");
}

bool reads(const std::string& text) {
  return std::ranges::any_of(Scene::all<Label>(), [&](const Label* label) {
    return textOf(*label).find(text) != std::string::npos && isShown(*label);
  });
}

std::string allTexts() {
  std::vector<std::string> all;
  for (const Label* label : Scene::all<Label>())
    if (!textOf(*label).empty() && isShown(*label)) all.push_back(textOf(*label));
  return text::join(all, " | ") + "\n";
}

// Each picture and text of the open windows, and where it stands. Numbers may go on.
std::set<std::string> windows() {
  std::set<std::string> all;
  for (const Widget* one : Scene::all<Widget>()) {
    const std::string path = one->node().path();
    if (path.find("/PopUI/") == std::string::npos || !isShown(*one)) continue;
    const auto* const label = dynamic_cast<const Label*>(one);
    const auto* const image = dynamic_cast<const Image*>(one);
    std::string what = label ? textOf(*label) : image ? image->picture() : "";
    std::erase_if(what, [](unsigned char letter) { return std::isdigit(letter); });
    const Vec3 place = Camera::drawing(one->node().layer)->toScreen(one->node().position());
    all.insert(fmt::format("{} {} at {:.0f} {:.0f}", path, what, place.x, place.y));
  }
  return all;
}

// The first time that the step is taken it only notes what there is.
void compareWithFirst(const std::string& step, const std::set<std::string>& now) {
  const std::set<std::string>& before = memory.seen.try_emplace(step, now).first->second;
  std::vector<std::string> gone, fresh;
  std::ranges::set_difference(before, now, std::back_inserter(gone));
  std::ranges::set_difference(now, before, std::back_inserter(fresh));
  if (!gone.empty() || !fresh.empty())
    fail(fmt::format("only before:\n  {}\nonly now:\n  {}", fmt::join(gone, "\n  "),
                     fmt::join(fresh, "\n  ")));
}

void looks(const std::string& name) {
  Driver::wait(2);  // lists fill up
  compareWithFirst("looks " + name, windows());
}

void meets(const std::string& name) { compareWithFirst("meets " + name, Encounter::all()); }

// "no" in front asks for the opposite. Either may take a moment.
void becomes(const std::string& what, const std::function<bool(const std::string&)>& holds,
             const std::string& fault, const std::function<std::string()>& seen) {
  const bool wanted = !what.starts_with("no ");
  const std::string name = wanted ? what : what.substr(3);
  if (comes([&] { return holds(name) == wanted; })) return;
  fail(fmt::format("\"{}\" {} {}. What there is:\n{}", name, wanted ? "cannot" : "can", fault,
                   seen()));
}

void sees(const std::string& text) { becomes(text, reads, "be read", allTexts); }
void offers(const std::string& what) { becomes(what, Driver::sees, "be clicked", Driver::screen); }

// "gems -20, item 2040002 +1"
std::map<std::string, int> amountsIn(const std::string& list) {
  std::map<std::string, int> amounts;
  for (const std::string& one : text::split(list, ',')) {
    const std::string words = text::trim(one);
    const std::size_t space = words.rfind(' ');
    int number = 0;
    const std::string digits = space == std::string::npos ? "" : words.substr(space + 1);
    if (!text::parse(digits.starts_with('+') ? digits.substr(1) : digits, number))
      fail("\"" + words + "\" ends with no number");
    amounts[words.substr(0, space)] = number;
  }
  return amounts;
}

// The server has heard of everything and has kept what the screen shows.
void compare() {
  std::string differences;
  for (int i = 0; i < 3; ++i) {  // soldiers may get ready after an upload
    if (!Amounts::canUpload()) return;
    Amounts::upload();
    differences = WholePlayer::differences(memory.place.server);
    if (differences.empty()) return;
  }
  fail("the screen shows something else than the server has kept: " + differences);
}

void has(const std::string& list) {
  compare();
  const Amounts shown = Amounts::shown();
  for (const auto& [name, number] : amountsIn(list))
    if (shown.of(name) != number) fail(fmt::format("he has {} {}", name, shown.of(name)));
}

void changed(const std::string& list) {
  compare();
  const Amounts before = std::exchange(memory.amounts, Amounts::shown());
  std::map<std::string, int> changes;
  for (const auto& [name, number] : memory.amounts) changes[name] = number - before.of(name);
  for (const auto& [name, number] : before) changes[name] = memory.amounts.of(name) - number;
  std::erase_if(changes, [](const auto& one) { return one.second == 0; });
  if (changes == (list == "nothing" ? std::map<std::string, int>() : amountsIn(list))) return;
  fail("what has changed: " + before.to(memory.amounts));
}

void sent(const std::string& operation) {
  const auto asked = [](const std::string& name) {
    return std::ranges::count(memory.sent, name) > 0;
  };
  becomes(operation, asked, "be found among what was sent",
          [] { return "  " + text::join(memory.sent, "\n  "); });
  memory.sent.clear();
}

struct Step {
  const char *name, *help;
  std::function<void(const std::string&)> take;
};
const std::vector<Step> steps = {
    {"home", "through the login into the home base", [](const auto&) { home(); }},
    {"name", "NAME  a new player wants no tutorial and chooses a name",
     [](const auto& name) { NewPlayer::begin(name), remember(); }},
    {"select", "KIND [NUMBER]  a building: \"Barracks 2\"", select},
    {"click", "WHAT > WHAT ...  by text, name or path, as soon as possible; \"WHAT #2\"", click},
    {"pace", "MS WHAT > WHAT ...  by somebody who knows his way, so many milliseconds apart", pace},
    {"fast", "WHAT  a double click; X Y TIMES > X Y TIMES ...  as many, five a second", fast},
    {"hold", "WHAT or X Y  for a second", hold},
    {"tap", "X Y  pixels from the bottom left", tap},
    {"drag", "WHAT > ONTO WHAT  or X Y X Y", drag},
    {"type", "TEXT  into the input that was clicked; \\n is Enter",
     [](const auto& letters) { Driver::type(text::replace(letters, "\\n", "\n")); }},
    {"wait", "SECONDS", [](const auto& seconds) { Driver::wait(std::stof(seconds)); }},
    {"pass", "SECONDS  go by for the server, too", pass},
    {"for", "WHAT  waits a minute at most until it can be clicked",
     [](const auto& what) { Driver::waitFor(what, 60); }},
    {"sees", "[no] TEXT  it can be read", sees},
    {"offers", "[no] WHAT  it can be clicked", offers},
    {"looks", "NAME  the windows do as they did when he was asked for that name before", looks},
    {"has", "AMOUNTS  \"gems 500, item 2010001 5\", on the screen and in the server's record", has},
    {"changed", "AMOUNTS  \"gems -20, gold +200\" or \"nothing\", since he was last asked",
     changed},
    {"sent", "[no] OPERATION  since he was last asked", sent},
    {"meets", "NAME  what stands and fights here, and what it brings, is what NAME was before",
     meets},
    {"scene", "NAME  loads it, such as the developers' own",
     [](const auto& scene) { Scene::load(scene), Driver::wait(1); }},
    {"misbehave",
     "WORDS  the server does from now on, as backend/Misbehaviour.h tells; \"game WORDS\": the "
     "game server, as GameServer.h does",
     [](const auto& words) {
       const bool isGame = words.starts_with("game ");
       memory.losesAnswers |= !isGame && words != "well";
       tellServer(isGame ? "misbehave/game" : "misbehave", words.substr(isGame ? 5 : 0));
     }},
    {"chance", "SEED [TAPS]  he taps whatever there is", chance},
    {"back", "home from a battle, a visit or a replay", [](const auto&) { goBack(); }},
    {"settles", "he gets back to his city from wherever he is, and builds there",
     [](const auto&) { settle(); }},
    {"sleeps", "SECONDS  his device", sleepFor},
    {"payment", "PACKAGE  arrives by itself", pay},
    {"notice", "TEXT  runs over all screens",
     [](const auto& words) { tellServer("notice", words); }},
    {"display", "W H  another shape of the screen, in pixels", display},
    {"shot", "FILE.png  saves a picture", [](const auto& file) { Driver::savePicture(file); }},
    {"screen", "prints everything that can be clicked",
     [](const auto&) { std::cout << Driver::screen() << std::flush; }},
    {"texts", "prints everything that can be read",
     [](const auto&) { std::cout << allTexts() << std::flush; }},
    {"upload", "the server hears of everything, and has kept what the screen shows",
     [](const auto&) { compare(); }},
};

const Step* stepOf(const std::string& line) {
  const auto found = std::ranges::find(steps, line.substr(0, line.find(' ')), &Step::name);
  return found == steps.end() ? nullptr : &*found;
}

// What went wrong after one of these letters.
constexpr char went = '+', failed = '-', logged = '!';

std::string outcome(const std::string& line) {
  std::string answer{went};
  try {
    const std::size_t space = line.find(' ');
    stepOf(line)->take(space == std::string::npos ? "" : line.substr(space + 1));
  } catch (const std::exception& error) {
    answer = failed + std::string(error.what());
  }
  for (const std::string& error : std::exchange(memory.errors, {})) {
    answer += (answer.size() > 1 ? "\n" : "") + ("the game has logged: " + error);
    answer[0] = logged;
  }
  return answer;
}

void startGame(std::string name, Player::Place place) {
  Statics::reset();
  memory = {name, place, {}, {}, {}, {}, memory.losesAnswers, {}};
  Log::printing(std::getenv("LOUD") != nullptr);
  Log::entries() += {Owner::always(), [](const LogEntry& entry) {
                       if (entry.kind < LogKind::Error) return;
                       if (memory.losesAnswers && entry.message == "Create order failed!") return;
                       memory.errors.push_back(entry.message);
                     }};
  UiCamera::unheard() += {Owner::always(), [](const auto& why) { memory.unheard = why; }};
  *ZVSnsEvent::sOnSentTrigger += {Owner::always(), [](const auto& request) {
                                    memory.sent.push_back(request->get("api_name").text());
                                  }};
  RunningGame::begin(place.address, {.folder = place.folder,
                                     .device = name,
                                     .program = place.program,
                                     .width = 1280,
                                     .height = 720,
                                     .draws = false,
                                     .now = static_cast<double>(std::time(nullptr) + place.ahead)});
}

void answerSteps(int link) {
  std::string line(1 << 16, 0);
  for (;;) {
    const ssize_t length = recv(link, line.data(), line.size(), 0);
    if (length <= 0) return;
    const std::string answer = outcome(line.substr(0, static_cast<std::size_t>(length)));
    if (send(link, answer.data(), std::min(answer.size(), line.size()), MSG_NOSIGNAL) < 0) return;
  }
}

}  // namespace

bool Player::knows(const std::string& step) { return stepOf(step) != nullptr; }

std::string Player::help() {
  std::string lines;
  for (const Step& step : steps) lines += fmt::format("  {:<8} {}\n", step.name, step.help);
  return lines;
}

Player::Player(const std::string& name, const Place& place) {
  const std::filesystem::directory_iterator threads("/proc/self/task");
  if (std::distance(begin(threads), end(threads)) > 1)
    fail("a game has run in this process before");
  int ends[2];
  if (socketpair(AF_UNIX, SOCK_SEQPACKET | SOCK_CLOEXEC, 0, ends) != 0) fail("no link to the game");
  std::cout.flush();
  std::fflush(nullptr);
  process_ = fork();
  if (process_ == 0) {
    close(ends[0]);
    close(STDIN_FILENO);  // else "walk" reads its steps again when the game ends
    prctl(PR_SET_PDEATHSIG, SIGKILL);
    startGame(name, place);
    answerSteps(ends[1]);
    App::end();
    std::exit(0);
  }
  close(ends[1]);
  link_ = ends[0];
  const timeval longest{120, 0};
  setsockopt(link_, SOL_SOCKET, SO_RCVTIMEO, &longest, sizeof(longest));
}

Player::~Player() {
  shutdown(link_, SHUT_RDWR);  // games that began later hold a copy of the link
  close(link_);
  if (process_ > 0) waitpid(process_, nullptr, 0);
}

void Player::take(const std::string& step) {
  std::string answer(1 << 17, 0);
  send(link_, step.data(), step.size(), MSG_NOSIGNAL);
  const ssize_t length = recv(link_, answer.data(), answer.size(), 0);
  if (length < 0) {
    kill(process_, SIGKILL);
    throw Fault("the game stands still");
  }
  if (length == 0) throw Fault("the game has ended");
  const std::string told = answer.substr(1, static_cast<std::size_t>(length) - 1);
  if (answer[0] == logged) throw Fault(told);
  if (answer[0] == failed) fail(told);
}
