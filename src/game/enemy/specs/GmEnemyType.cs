namespace Quorvane.Game;

public enum GmEnemyType
{
    /// <summary>Nobody.</summary>
    kDummy,

    /// <summary>A red target to practise on. It stands still, may fire once, and leaves upward after a long wait.</summary>
    kTutorial00,
    /// <summary>The large target. It fills the sky with slow rings, then fires fans at the ship.</summary>
    kTutorial01,
    /// <summary>A target that looks like the first, but fires a few single shots, with time to look at each.</summary>
    kTutorial02,

    /// <summary>A drifting mine. It tumbles down the screen toward the farther side, and does nothing else.</summary>
    kOA00,
    /// <summary>A pink mine that spins fast. Shot high up, it leaves a ring, with the ship between two of its shots.</summary>
    kOA01,
    /// <summary>A red mine that throws stars while it falls.</summary>
    kOA02,
    /// <summary>The yellow mine. It falls slowly and is worth the trouble: when it breaks, all shots become items.</summary>
    kOA03,
    /// <summary>A small magenta mine. From normal on it answers with a burst at the ship.</summary>
    kOA04,
    /// <summary>Debris that reactors throw up. It falls fast and hurts nobody.</summary>
    kOB00,
    /// <summary>Magenta debris. Whoever shoots it gets a shot back, from normal on.</summary>
    kOB01,
    /// <summary>A flat box on the ground.</summary>
    kOC00,
    /// <summary>The red box is loaded: from hard on it bursts into a ring, unless the ship is near.</summary>
    kOC01,
    /// <summary>A cracked slab that lies on the ground. No stage uses it any more.</summary>
    x_kOD00,
    /// <summary>A slab with a lamp that lies on the ground.</summary>
    kOE00,
    /// <summary>The plain block, which walls and mazes are made of.</summary>
    kOF00,
    /// <summary>A plain block that can also be seen turned.</summary>
    kOF01,
    /// <summary>Another plain block that can be seen turned.</summary>
    kOF02,
    /// <summary>The crate, a harder block.</summary>
    kOG00,
    /// <summary>A crate that lets out what it holds.</summary>
    kOG01,
    /// <summary>The clock crate. As it breaks, time stands still for a moment and all shots are gone.</summary>
    kOG02,
    /// <summary>A weaker crate, in walls.</summary>
    kOG03,
    /// <summary>A crate with one bar, which lasts longer.</summary>
    kOG04,
    /// <summary>A crate with two bars, which lasts longest.</summary>
    kOG05,
    /// <summary>A small crate that stands on a corner. It takes all shots with it and answers, but not under the ship.</summary>
    kOG06,
    /// <summary>A tower that leans out to the side on which it stands.</summary>
    kOH00,
    /// <summary>A glowing tower. From hard on it fires at the ship, except while that is over it or beside it.</summary>
    kOH01,
    /// <summary>A fortress that fires wide fans one after another, each in the gaps of the last. It holds a bomb.</summary>
    kOI00,
    /// <summary>A fortress that fires one fan at a time, if it is high enough when it begins.</summary>
    kOI01,
    /// <summary>The great fortress, which sweeps its shots from side to side and beats small rings between.</summary>
    kOI02,
    /// <summary>A weaker fortress that fires one fan at a time.</summary>
    kOI03,
    /// <summary>Another weaker fortress that fires one fan at a time.</summary>
    kOI04,
    /// <summary>A fortress with a wheel of arms, which says one strong word at the beginning. It holds a bomb.</summary>
    kOI05,
    /// <summary>A strong fortress with two pods, whose rails leave a lane in the middle.</summary>
    kOI06,
    /// <summary>A link of a chain of fortresses. It fires early but little, and its blast hardly reaches the next one.</summary>
    kOI07,
    /// <summary>The last link of a chain. Its blast is wide enough to set the others off.</summary>
    kOI08,
    /// <summary>A wall of blocks that only stands in the way. Break a way in, or break its hub and all is gone.</summary>
    kOJ00,
    /// <summary>A wall whose hub fires three spokes over its blocks.</summary>
    kOJ01,
    /// <summary>A piece of a great ring on the ground.</summary>
    kOK00,
    /// <summary>The hand of a clock on the ground. At the end a pendulum of shots swings over the field.</summary>
    kOK02,
    /// <summary>A block on a belt, which looks like a piece of a ring.</summary>
    kOK03,
    /// <summary>The carrier of a bomb. It bounces off the floor and climbs away from wall to wall.</summary>
    kOL00,
    /// <summary>A heavy mine that keeps its course.</summary>
    kOM00,
    /// <summary>A smaller heavy mine, as fast as it is told. From hard on it answers with a shot or two at the ship.</summary>
    kOM01,

    /// <summary>The smallest fighter and the most frequent. It dives and bends its way to the ship.</summary>
    kA00,
    /// <summary>Drops in, fires a shot or two at the ship and leaves upward.</summary>
    kA01,
    /// <summary>A larger one that stays where it appears, fires fans, and says farewell with a ring.</summary>
    kA02,
    /// <summary>A bright green one. Slow flowers open around it, and with its end all shots become items.</summary>
    kA03,
    /// <summary>Drops in and creeps toward the ship, firing short bursts. Then it leaves upward.</summary>
    kA04,
    /// <summary>Creeps toward the ship with a steady trickle of shots, and swerves off to the nearer side.</summary>
    kA05,
    /// <summary>A black one that whirls about a point, which homes in on the ship, and fires turning stars.</summary>
    kA06,
    /// <summary>Lets go a ring of twelve escorts, fires a spiral behind them, and floats away.</summary>
    kA07,
    /// <summary>An escort. It circles with its like, and the ring closes in on the ship with its shots.</summary>
    kA08,
    /// <summary>A satellite. It circles and now and then shoots at the ship, until its circle floats up and away.</summary>
    kA09,
    /// <summary>Glows red. The gaps of its rings form a turning lane, and with its end all shots become items.</summary>
    kA10,
    /// <summary>A diver that drops pairs of shots behind it.</summary>
    kA11,
    /// <summary>Drifts by with a shot now and then. Destroyed, it falls into four, and so do those.</summary>
    kA12,
    /// <summary>A diver that glows brightly and may fire one slow shot as it comes.</summary>
    kA13,
    /// <summary>Its flower of shots stands still in the air, and opens when the enemy is destroyed.</summary>
    kA14,
    /// <summary>Dives and leaves a trail of mines. They wake when it is destroyed.</summary>
    kA15,
    /// <summary>Climbs from below, swings to the other side, and lets go four escorts.</summary>
    kA16,
    /// <summary>An escort whose circle breathes, and all its shots fly outward.</summary>
    kA17,
    /// <summary>Stays where it appears, fires fans that walk to and fro over the ship, and leaves upward.</summary>
    kA18,
    /// <summary>Weaves along its way and fires two double fans at the ship, unless it is low on the screen.</summary>
    kA19,
    /// <summary>The larger, red weaver. Its rings come one close behind the other, and it goes down in flames.</summary>
    kA20,
    /// <summary>Creeps after the ship, ever slower, and its rings beat like a heart. Then it drifts off.</summary>
    kA21,
    /// <summary>Glides to its place, pulsing, fires one flock of shots at the ship and is gone.</summary>
    kA22,
    /// <summary>One of a ring that closes about the place where the ship was.</summary>
    kA23,
    /// <summary>Drops in in a hurry, fires a handful of lines and leaves.</summary>
    kA24,
    /// <summary>The green one. It comes down in five steps to and fro, and leaves a ring of shots at every corner.</summary>
    kA25,
    /// <summary>Draws in sparks and dives at the ship. Fire slows it down, but it answers every hit.</summary>
    kA26,
    /// <summary>Dives at the ship, throws sparks to its sides and falters under fire.</summary>
    kA27,
    /// <summary>The champion of the small ones. It settles down and fires three long songs, one after another.</summary>
    kA28,

    /// <summary>The great gunship: two rakes of shots open to the sides, with darts and slow open rings behind them.</summary>
    kB00,
    /// <summary>A small gunship without darts. A fan, and then a second one in the gaps of the first.</summary>
    kB01,
    /// <summary>Crosses the screen from the side. Two short lines of shots meet where the ship was.</summary>
    kB02,
    /// <summary>The street lamp. It comes down like the great gunship, and flowers of shots pulse from its wing tips.</summary>
    kB03,
    /// <summary>Comes from the side. Each wing draws a slow spiral, then the nose fires two short lines.</summary>
    kB04,
    /// <summary>A light gunship that dives, brakes, fires two flocks of birds and speeds away.</summary>
    kB05,
    /// <summary>Sinks slowly and builds a fence of falling columns, with darts between its posts.</summary>
    kB06,
    /// <summary>Flies to a post in the field, and from then on its cannon fires pairs of shots that open like a stair.</summary>
    kB07,

    /// <summary>Streaks to its place in the field, takes aim, and charges at the ship.</summary>
    kC00,
    /// <summary>The plain dart: it takes shape and flies off in a straight line, faster and faster.</summary>
    kC01,
    /// <summary>Shoots in from the side, swings down, and flies back to where it came from. It fires at the turn.</summary>
    kC02,
    /// <summary>Weaves along its way and never shoots.</summary>
    kC03,
    /// <summary>A red dart. It drops in by two steps, shoots straight ahead after each, and falls away.</summary>
    kC04,
    /// <summary>A red dart that shoots in from above or below, and curves to the middle, firing on the way.</summary>
    kC05,
    /// <summary>A red dart that takes shape beside the ship and charges at it.</summary>
    kC06,
    /// <summary>Drops to the height of the ship, turns red, and darts sideways.</summary>
    kC07,
    /// <summary>A red dart that takes shape and charges at the ship. Its head may fly on as a last volley.</summary>
    kC08,
    /// <summary>The large dart. It hovers, and wheels of spokes turn about it without end.</summary>
    kC09,

    /// <summary>The first cruiser. It opens with fans that widen, and leaves a necklace of satellites on its way.</summary>
    kD00,
    /// <summary>A yellow cruiser. It wipes the field with a pendulum of shots.</summary>
    kD01,
    /// <summary>A yellow cruiser with scissors: blades of shots that close in front of its nose.</summary>
    kD02,
    /// <summary>A cruiser that never turns. It lays rails, and the ship is safe between them.</summary>
    kD03,
    /// <summary>A yellow cruiser that encloses the ship between two beams.</summary>
    kD04,
    /// <summary>The heavy, violet cruiser. Its large shots hatch into rings.</summary>
    kD05,
    /// <summary>A cruiser that bursts right into the field and weaves green threads.</summary>
    kD06,

    /// <summary>Long ribbons of shots wind down from its nose as it comes.</summary>
    kE00,
    /// <summary>Slides in from a side and sends two flocks of birds; more come from its wings and close the flanks.</summary>
    kE01,
    /// <summary>Slides far in from a side, turns after the ship, and fires feathers that drop their barbs.</summary>
    kE02,
    /// <summary>Comes out of something else, and stays for one handful of feathers.</summary>
    kE03,
    /// <summary>Flies over in formations, and lays a carpet of shots.</summary>
    kE04,
    /// <summary>Fires triangles with one open corner, and returns twice from its own wreck.</summary>
    kE05,
    /// <summary>Stays long, closes tongs of curved lasers about the ship, and backs away.</summary>
    kE06,
    /// <summary>The same for the wings of a boss: tongs of curved lasers.</summary>
    kE07,

    /// <summary>The fountain. It flies over the ship, and its short bursts come down as rain.</summary>
    kF00,
    /// <summary>Weaves a net that never ends. One barrel after the other joins in.</summary>
    kF01,
    /// <summary>Lets curtains fall whose doors wander over the field, and throws flowers at the ship behind them.</summary>
    kF02,
    /// <summary>Throws large slow shots that burst into rings.</summary>
    kF03,
    /// <summary>Sweeps lasers beside the ship like wipers, while swarms rise from its nose, hang there, and dart.</summary>
    kF04,
    /// <summary>The skeleton. Ribs of shots spread from its spine and close about the ship.</summary>
    kF05,
    /// <summary>Sweeps the middle of the field clean as it comes. Then come wipers and ribs.</summary>
    kF06,
    /// <summary>Small and far away at first. Two spirals part and meet below its nose, and ribs close about the ship.</summary>
    kF07,
    /// <summary>Rams its way to its post, where it opens a great beam twice, and burns out.</summary>
    kF08,
    /// <summary>The composer. It writes lines of shots into the sky that hang there, and all start on one beat.</summary>
    kF09,
    /// <summary>Glides in from its side within a ring of sparks, and cracks its whips of curved light.</summary>
    kF10,

    /// <summary>The smallest of all. It comes in streams, straight or weaving, and never fires.</summary>
    kG00,
    /// <summary>A red drone, which may answer when it is shot high on the screen.</summary>
    kG01,
    /// <summary>A mine that glows up, goes off by itself and answers. It doesn't come out beside the ship.</summary>
    kG02,
    /// <summary>An orbiter. It winds about its carrier in loops, and fires a slow shot now and then.</summary>
    kG03,
    /// <summary>Bursts out of nothing, spins fast, and for long sprays shots that its spin bends into a whirl.</summary>
    kG04,

    /// <summary>Comes down, turns five arms of beads for a while and leaves to the side on which it is.</summary>
    kH00,
    /// <summary>Drifts to the middle, slows down and climbs back, in a wheel of light that grows out of it.</summary>
    kH01,
    /// <summary>Opens a cage of orbiters and fills it with rings. At last it floats up and ends itself.</summary>
    kH02,
    /// <summary>Comes down folded up. As it grows, its three barrels begin to sweep in turn.</summary>
    kH03,
    /// <summary>Passes with the ground and lets go small ones to both sides until it is low.</summary>
    kH04,
    /// <summary>The white flower. Shots come to rest around it and open petal by petal.</summary>
    kH05,

    /// <summary>Dives with its nose on the ship, fires a line at it and veers across to the other side.</summary>
    kI00,
    /// <summary>Dives, swerves to the middle and breaks back to the side on which it is by then.</summary>
    kI01,
    /// <summary>Dives, brakes, throws a handful of shots as it stands, and climbs again.</summary>
    kI02,
    /// <summary>Drops in, stops and falls away. From normal on its wreck answers from afar.</summary>
    kI03,
    /// <summary>Comes from above or from below, turns round toward the middle and goes back. It never fires.</summary>
    kI04,
    /// <summary>Blue. It flies straight across the field and fires at the ship as it goes.</summary>
    kI05,
    /// <summary>Starts from rest, straight at the ship. A shot flies before it like a warning.</summary>
    kI06,

    /// <summary>Comes in small and dim, lays two rails of shots, and then sweeps the field from both sides.</summary>
    kJ00,
    /// <summary>Swoops across the middle, and pulses while it drifts on.</summary>
    kJ01,
    /// <summary>Closes tongs of curved light about the ship, twice, and wider the second time.</summary>
    kJ02,
    /// <summary>Opens fire from its nose while it still comes down. Then walls fall from both its sides, step by step.</summary>
    kJ03,
    /// <summary>Stays for long, behind triangles and a curtain whose door wanders.</summary>
    kJ04,

    /// <summary>Homes in on the ship, rings in its wake, and bursts a second and a half later.</summary>
    kK00,
    /// <summary>Speeds on as it was thrown, or hangs where it was placed, and bursts into a cross.</summary>
    kK01,
    /// <summary>Hunts the ship for three seconds and bursts. Fire holds it up.</summary>
    kK02,

    /// <summary>A small pinwheel. It fires from normal on, and answers unless the ship is near.</summary>
    kL00,
    /// <summary>A red wheel with thin threads of shots. Its wreck draws a spiral as it falls.</summary>
    kL01,
    /// <summary>A windmill. It turns five sails of shots and speeds down.</summary>
    kL02,
    /// <summary>Draws bars of shots across the whole sky, which fall and all have their door in the same place.</summary>
    kL03,

    /// <summary>Glides in, holds the ship between the rails of its guns, and floats away upward.</summary>
    kM00,
    /// <summary>Crosses to the far side, following the ship with its nose, and leaves over the nearer edge.</summary>
    kM01,
    /// <summary>A great carrier. It hangs in the field between its guns and goes through a list of figures.</summary>
    kM02,
    /// <summary>The greatest carrier, with six guns and the longest list of figures.</summary>
    kM03,

    /// <summary>The hunter: a flying bomb that never bursts. Fire holds it up.</summary>
    kN00,

    /// <summary>A gun on the ground that fires short bursts along its barrel, without end.</summary>
    kGA00,
    /// <summary>A gun that doesn't turn, but whose shots do: they fly at the ship, wherever the barrel looks.</summary>
    kGA01,
    /// <summary>The little gun on the blocks of a wall. A few slow shots leave it, away from the wall.</summary>
    kGA02,
    /// <summary>The ray gun. Its long ray closes a lane for a while, or sweeps over the field.</summary>
    kGA03,
    /// <summary>A gun that throws flowers of rings while it is far above, and is silent by the time it comes near.</summary>
    kGA04,

    /// <summary>The first reactor: a wheel of three arms. Go round with it.</summary>
    kGC00,
    /// <summary>A wheel whose three arms are double. In the first chapter it takes breath, and lets the ship through.</summary>
    kGC01,
    /// <summary>Large drops leave it slowly and burst on their way.</summary>
    kGC02,
    /// <summary>Triangles, squares and hexagons grow out of it. Leave each through a corner.</summary>
    kGC03,
    /// <summary>A clock. Its long hand is a ray, the short one is made of shots and comes the other way.</summary>
    kGC04,
    /// <summary>Ring after ring with one door, which wanders from side to side.</summary>
    kGC05,
    /// <summary>The hexagon. A stream leaves through each of its corners: stay in one gap.</summary>
    kGC06,
    /// <summary>Swarms gather round it, hang in the air, and start together at the ship.</summary>
    kGC07,
    /// <summary>The small reactor: a dense wheel of slow arms, with others turning against it.</summary>
    kGC08,
    /// <summary>A green cloud winds out of it, with sparks between.</summary>
    kGC09,
    /// <summary>The last reactor, white and in a ring of sparks. Big slow shots leave it all round.</summary>
    kGC10,

    /// <summary>A battleship that fires straight ahead and in broadsides, in turn. Its guns can be shot off one by one.</summary>
    kGD00,
    /// <summary>The same battleship with guns that fire fans.</summary>
    kGD01,
    /// <summary>The flagship. It rushes in and crawls on, and all its guns turn to the ship.</summary>
    kGD02,

    /// <summary>A tank that stands and fires a shot at the ship; two or three from normal on.</summary>
    kGE00,
    /// <summary>A tank that stands and fires at the ship again and again.</summary>
    kGE01,
    /// <summary>A tank of a column. It rolls on, or stops somewhere, while its turret follows the ship.</summary>
    kGE02,
    /// <summary>The large green tank. It drives to its place and fires long bursts or fans.</summary>
    kGE03,

    /// <summary>The bow gun of a battleship. It fires ahead while the sides are silent.</summary>
    kGG00,
    /// <summary>The bow gun of the second battleship. Between two broadsides it fires a fan over both bows.</summary>
    kGG01,
    /// <summary>A gun that turns and shrinks with its carrier, and lays rails for a while.</summary>
    kGG02,
    /// <summary>A gun that turns with its carrier, and marks its way with slow round shots.</summary>
    kGG03,
    /// <summary>The bow gun of the flagship. It turns to the ship and fires on both sides of it.</summary>
    kGG04,
    /// <summary>A large gun that slides out of its carrier, sways beside it and follows the ship heavily.</summary>
    kGG05,
    /// <summary>A broad gun on the shoulder of its carrier, which lays rails.</summary>
    kGG06,
    /// <summary>A large gun that slides out of its carrier, with a thick ray.</summary>
    kGG07,
    /// <summary>A broad gun on the shoulder of its carrier that sends thin streams straight ahead.</summary>
    kGG08,

    /// <summary>A side gun of a battleship. All of a side fire at once.</summary>
    kGH00,
    /// <summary>A side gun of the second battleship. The small fans of a side cross away from the hull.</summary>
    kGH01,
    /// <summary>A side gun of the flagship. It fires one shot at a time, each gun a little after the last.</summary>
    kGH02,

    /// <summary>A place that nobody sees, out of which darts come.</summary>
    kEmC01,
    /// <summary>A place that nobody sees, out of which drones come.</summary>
    kEmG00,
    /// <summary>A place that nobody sees, out of which red drones come.</summary>
    kEmG01,
    /// <summary>A place that nobody sees, out of which blocks come.</summary>
    kEmOF00,
    /// <summary>A place that nobody sees, out of which blocks come that can be seen turned.</summary>
    kEmOF01,
    /// <summary>A place that nobody sees, out of which crates come.</summary>
    kEmOG00,
    /// <summary>A place that nobody sees, out of which tanks come.</summary>
    kEmGE02,

    /// <summary>The first boss: a core that hangs on two lines between two balls.</summary>
    kBoss01Core,
    /// <summary>One of its two balls.</summary>
    kBoss01Ball,
    /// <summary>A ball that nothing breaks.</summary>
    kBoss01BallUnbreakable,

    /// <summary>The battleship. Its core fights alone when all parts are gone.</summary>
    kBoss02Core,
    /// <summary>Its winged hull.</summary>
    kBoss02Body,
    /// <summary>The great gun at its bow.</summary>
    kBoss02BatteryTop,
    /// <summary>The great gun in its middle.</summary>
    kBoss02BatteryCenter,
    /// <summary>A gun at its side, which looks at the ship.</summary>
    kBoss02BatterySide,
    /// <summary>A small gun on its front edge.</summary>
    kBoss02BatterySmall,
    /// <summary>One of the four rockets under its tail.</summary>
    kBoss02Rocket,
    /// <summary>A ball that guards its core.</summary>
    kBoss02Ball,

    /// <summary>A spinning core. Four balls race around it on one winding way.</summary>
    kBoss03Core,
    /// <summary>One of its four balls.</summary>
    kBoss03Ball,

    /// <summary>The land fortress, longer than the screen. Its core is hidden until all parts are gone.</summary>
    kBoss04Core,
    /// <summary>Its hull, which comes bow first.</summary>
    kBoss04Body,
    /// <summary>A ball that guards a point of the star around its core.</summary>
    kBoss04Ball,
    /// <summary>The gun at its bow that aims.</summary>
    kBoss04BatteryTop,
    /// <summary>The great gun at its bow.</summary>
    kBoss04BatteryMain,
    /// <summary>A small gun in the rows on its hull.</summary>
    kBoss04BatterySmall,
    /// <summary>The great gun on its bridge.</summary>
    kBoss04BatteryCockpit,
    /// <summary>A gun beside its bridge.</summary>
    kBoss04BatteryBack,
    /// <summary>The ship that is docked in the middle of the fortress.</summary>
    kBoss04Ship,
    /// <summary>The gun at the bow of that ship.</summary>
    kBoss04ShipBatteryMain,
    /// <summary>The turret in the middle of that ship.</summary>
    kBoss04ShipBatteryTop,
    /// <summary>A small gun on a wing of that ship.</summary>
    kBoss04ShipBatteryWing,
    /// <summary>A tank at its stern.</summary>
    kBoss04TankBack,
    /// <summary>A small tank at its bow.</summary>
    kBoss04TankFrontSmall,
    /// <summary>A large tank at its bow.</summary>
    kBoss04TankFrontLarge,

    /// <summary>The last boss: a core that lets its balls fight first.</summary>
    kBoss05Core,
    /// <summary>The ball that comes alone, after a long silence.</summary>
    kBoss05Ball01,
    /// <summary>One of two that circle an empty place.</summary>
    kBoss05Ball02,
    /// <summary>The hand of a clock: a ball on a line that nothing breaks.</summary>
    kBoss05Ball03,
    /// <summary>A ball that swells under fire, and bursts into shots where it fell.</summary>
    kBoss05Ball04,
    /// <summary>A ball that races round the edges of the field.</summary>
    kBoss05Ball05,
    /// <summary>A link of the snake that winds around the core.</summary>
    kBoss05Ball06,
    /// <summary>A ball in an upper corner. It swells with every hit, and comes back with more shots.</summary>
    kBoss05Ball07,

    /// <summary>The first boss at the end of a chapter.</summary>
    kBoss01ReCoreChapter,
    /// <summary>The first boss where it is met again.</summary>
    kBoss01ReCore,
    /// <summary>One of its two balls.</summary>
    kBoss01ReBall,
    /// <summary>A ball on the end of a rod. The side that is hit harder rises.</summary>
    kBoss01ReBallScales,
    /// <summary>What comes out of a broken ball, and fights on.</summary>
    kBoss01ReBrokenBall,
    /// <summary>The cover of a ball. When it breaks, the ball slams into the core.</summary>
    kBoss01ReCrashBall,

    /// <summary>The battleship. Its core fights alone when all parts are gone.</summary>
    kBoss02ReCore,
    /// <summary>Its winged hull.</summary>
    kBoss02ReBody,
    /// <summary>The great gun at its bow.</summary>
    kBoss02ReBatteryTop,
    /// <summary>The great gun in its middle.</summary>
    kBoss02ReBatteryCenter,
    /// <summary>A gun at its side, which looks at the ship.</summary>
    kBoss02ReBatterySide,
    /// <summary>A small gun on its front edge.</summary>
    kBoss02ReBatterySmall,
    /// <summary>One of the four rockets under its tail.</summary>
    kBoss02ReRocket,
    /// <summary>A ball that guards its core.</summary>
    kBoss02ReBall,
    /// <summary>The left one of two small ships that lead.</summary>
    kBoss02ReMini00,
    /// <summary>The right one of two small ships that lead.</summary>
    kBoss02ReMini01,

    /// <summary>The core with four balls at the end of a chapter, behind a formation on the ground.</summary>
    kBoss03ReCoreChapter,
    /// <summary>The core with four balls where it is met again.</summary>
    kBoss03ReCore,
    /// <summary>One of its four balls.</summary>
    kBoss03ReBall,

    /// <summary>The land fortress, longer than the screen. Its core is hidden until all parts are gone.</summary>
    kBoss04ReCore,
    /// <summary>Its hull, which comes bow first.</summary>
    kBoss04ReBody,
    /// <summary>A ball that guards a point of the star around its core.</summary>
    kBoss04ReBall,
    /// <summary>The gun at its bow that aims.</summary>
    kBoss04ReBatteryTop,
    /// <summary>The great gun at its bow.</summary>
    kBoss04ReBatteryMain,
    /// <summary>A small gun in the rows on its hull.</summary>
    kBoss04ReBatterySmall,
    /// <summary>The great gun on its bridge.</summary>
    kBoss04ReBatteryCockpit,
    /// <summary>A gun beside its bridge.</summary>
    kBoss04ReBatteryBack,
    /// <summary>The ship that is docked in the middle of the fortress.</summary>
    kBoss04ReShip,
    /// <summary>The gun at the bow of that ship.</summary>
    kBoss04ReShipBatteryMain,
    /// <summary>The turret in the middle of that ship.</summary>
    kBoss04ReShipBatteryTop,
    /// <summary>A small gun on a wing of that ship.</summary>
    kBoss04ReShipBatteryWing,
    /// <summary>A tank at its stern.</summary>
    kBoss04ReTankBack,
    /// <summary>A small tank at its bow.</summary>
    kBoss04ReTankFrontSmall,
    /// <summary>A large tank at its bow.</summary>
    kBoss04ReTankFrontLarge,
    /// <summary>A tire that comes off and rolls down the field.</summary>
    kBoss04ReTire,
    /// <summary>A gun that hangs beside the great ship, bobs at its post and follows the target.</summary>
    kBoss04ReShipBit,

    /// <summary>The last boss as the chapters show it.</summary>
    kBoss05ReCore,
    /// <summary>A ball that bounces off the edges. Shot, it splits in four, and so do those.</summary>
    kBoss05ReBall00,
    /// <summary>A ball of the ring that breathes around the core.</summary>
    kBoss05ReBall01,
    /// <summary>A ball at the side of the core. It swells with every hit, and comes back after it broke.</summary>
    kBoss05ReBall03,

    kNum,
}
