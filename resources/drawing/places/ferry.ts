/*
 * Composes five landscape scenes as strings of SVG, each from small drawing functions with their
 * origin near the foot of the object. along sets a drawing at the listed positions and sizes on a
 * base line measured from ground. Joining order is painting order: what stands in the water is
 * added before shallows, which then covers its foot, and what floats or grows in front is added
 * after. Every scene closes with a haze over the whole.
 */
import { lotus } from '#drawing/motifs';
import { chance, fill, glow, line, linear, type Material, oval, paint, place } from '#drawing/paint';
import { reeds, tiles, water } from '#drawing/regions/ferry';
import { along, dim, ground, haze, outline, scatter } from '#drawing/regions/strip';
import { lantern } from '#drawing/scenery';
import { beam, hall, lionOn, post, roof, rope, steps } from './parts';

/** The places of Sunken Moon Ferry. */

const petal: Material = ['#ffc4dc', '#d8749c', '#7c3468'];
/**
 * Shared by lily and kelp, so a change recolours both. The strands hanging on sunkenGate repeat
 * the middle colour as a literal and have to be changed separately.
 */
const weed: Material = ['#5ac8a8', '#2a8a84', '#144c5c'];

/** Dark water up to the road, and light that lies on it. */
const shallows = (light: string, colours: readonly [string, string] = ['#3a7890', '#1c4862']) =>
  water(ground - 44, colours, ground + 20).replace('<rect', '<rect opacity=".92"') +
  scatter(15, 46, 60, (x, next) =>
    line(`M${x - 30},${ground - 38 + next() * 34}h${26 + next() * 60}`, 3.5, light, 0.4),
  );

/** Five arches were paid for. */
const bridge = () => {
  // The radius 92 is half the opening's width, so the arc is an exact half ellipse rising 104
  // above the springing at -110, to -214. At x = -260 the opening runs from -352 to -168, at x =
  // -10 from -102 to 82, which leaves a pillar 66 wide between them. The arches are painted over
  // the stone in a dark colour and are not holes, so nothing behind the bridge shows through.
  const arch = (x: number) => `M${x - 92},30V-110A92,104 0 0 1 ${x + 92},-110V30Z`;
  return (
    paint(
      'M-420,30V-196C-300,-262 -120,-296 60,-300H250L262,-276L240,-250L268,-232L244,-196L272,-170L254,-130L274,-96L248,-70V30Z',
      dim.stone,
      {
        outline: 5,
        outlineColour: outline,
        inside:
          line('M-420,-160C-300,-226 -120,-262 60,-266H250', 5, '#30346e') +
          line(
            'M-380,-120V-60M-330,-170L-300,-120M-136,-200V-170M-40,-250L-60,-200M90,-250L70,-200M190,-230V-180M150,-100V-40',
            5,
            '#30346e',
            0.7,
          ),
      },
    ) +
    [-260, -10]
      .map(
        x =>
          fill(arch(x), '#1a3a5c') +
          line(arch(x), 9, outline) +
          line(`M${x - 92},-110A92,104 0 0 1 ${x + 92},-110`, 4, '#a9abe6', 0.7),
      )
      .join('') +
    [-400, -300, -200, -100, 0, 100, 200]
      .map((x, i) => {
        // Heights of the parapet under each post, matched by index to the x values above, so both
        // lists need the same length. They climb from -212 to -306 and then stay level with the
        // deck. i % 3 === 1 puts lions on the second and fifth posts, at x = -300 and 100.
        const y = [-212, -262, -286, -300, -306, -306, -306][i];
        return post(x, y + 8, y - 56, 9, dim.stone) + (i % 3 === 1 ? lionOn(x, y - 50, 0.7) : '');
      })
      .join('') +
    rope('M-400,-254C-300,-306 -120,-350 60,-350H200', '#8f93d0', 5) +
    place(200, -330, 0, 0.9, line('M0,-40V-18', 3, outline) + lantern())
  );
};

/** Two piers of the other half; the rest lies between them. */
const piers = () =>
  [-150, 130]
    .map((x, i) =>
      place(
        x,
        0,
        i ? 5 : -4,
        1,
        paint(
          i ? 'M-46,30V-210L-20,-236L6,-214L34,-250L52,-200V30Z' : 'M-52,30V-250L-24,-274L10,-240L40,-262L50,-230V30Z',
          dim.stone,
          {
            outline: 5,
            outlineColour: outline,
            size: 0.8,
            inside: line(
              'M-52,-40H50M-52,-90H50M-52,-140H50M-52,-190H50M-10,-40V-90M14,-90V-140M-16,-140V-190M10,30V-40',
              4.5,
              '#30346e',
              0.7,
            ),
          },
        ),
      ),
    )
    .join('') +
  place(150, -240, 9, 1, post(0, 0, -90, 8) + place(34, -62, 0, 0.9, line('M-34,-26H0V-16', 4, outline) + lantern())) +
  paint('M-96,30L-76,-34L-30,-60L20,-40L56,-66L84,30Z', dim.stone, { outline: 4.5, outlineColour: outline, size: 0.6 });

/** It was on its way to a wedding. The guests are still on board. */
const wreck = () =>
  place(
    0,
    0,
    -8,
    1,
    post(-30, -80, -560, 9) +
      paint(
        'M-20,-540C80,-520 170,-500 196,-460C180,-420 196,-390 210,-350C180,-320 190,-280 204,-240C130,-230 50,-226 -20,-230Z',
        dim.red,
        {
          outline: 5,
          outlineColour: outline,
          inside:
            line(
              'M-20,-462C60,-450 130,-440 192,-420M-20,-384C60,-374 140,-366 204,-350M-20,-306C60,-298 130,-294 192,-290',
              5,
              '#551838',
            ) +
            fill(
              'M40,-470h34v14h-12v104h-12v-104h-10zM96,-466h34v14h-12v104h-12v-104h-10zM34,-410h104v12H34zM34,-372h104v12H34z',
              '#f0b940',
              0.7,
            ),
        },
      ) +
      rope('M-34,-556L-300,-110M-26,-556L310,-100', '#8a84b8', 3) +
      [-250, -190, -130].map((x, i) => place(x, -190 - i * 96, 8, 0.7, lantern())).join('') +
      place(
        40,
        -96,
        0,
        0.8,
        hall({ half: 130, tall: 96, rise: 66, over: 40, columns: 4, inside: glow(0, -40, 130, '#ff8a9a', 0.6) }),
      ) +
      paint(
        'M-390,-176C-330,-120 -260,-98 -160,-96H200C280,-98 330,-130 372,-196L390,-160C376,-60 330,40 270,70H-250C-320,30 -372,-70 -390,-176Z',
        ['#d05a6a', '#8a2c48', '#481638'],
        {
          outline: 5,
          outlineColour: outline,
          inside:
            line(
              'M-376,-120C-320,-64 -240,-52 -160,-52H220C300,-56 340,-84 374,-140M-340,-40C-300,-6 -240,-4 -160,-4H240C290,-6 320,-20 344,-50',
              5,
              '#481638',
            ) + line('M-384,-154C-320,-92 -250,-78 -160,-76H206C290,-78 334,-104 380,-168', 6, '#f0b940', 0.8),
        },
      ) +
      fill('M-120,-40L-70,-60L-20,-30L10,-46L0,20L-60,40L-130,20Z', '#14102c'),
  );

/** Bridal chests that swim after the boat. */
const dowry = (i: number) =>
  place(
    0,
    -10,
    [-10, 8, -5][i % 3],
    1,
    paint('M-64,20V-44C-64,-70 64,-70 64,-44V20Z', dim.red, {
      outline: 4.5,
      outlineColour: outline,
      size: 0.6,
      inside: line('M-64,-30H64M-30,-64V20M30,-64V20', 5, '#f0b940', 0.7),
    }) + paint('M-12,-40H12V-14H-12Z', 'gold', { outline: 3.5, size: 0.25 }),
  );

/** As large as a house, and warm inside. */
const greatLotus = (i: number) => {
  // A petal grows upwards from its root and is then turned about the point 0,-6, so all petals fan
  // out from one heart. wide is the reach of the control points and not the real half width: the
  // curve gets three quarters of the way, so 74 gives a petal about 111 across. The veins stop at
  // 70 % of the length, inside the narrowing tip.
  const leaf = (turn: number, long: number, wide: number) =>
    place(
      0,
      -6,
      turn,
      1,
      paint(
        `M0,0C${-wide},${-long * 0.3} ${-wide},${-long * 0.7} 0,${-long}C${wide},${-long * 0.7} ${wide},${-long * 0.3} 0,0Z`,
        petal,
        {
          outline: 4.5,
          outlineColour: outline,
          inside: line(
            `M0,0V${-long * 0.7}M-12,0C-22,${-long * 0.3} -20,${-long * 0.5} -10,${-long * 0.7}M12,0C22,${-long * 0.3} 20,${-long * 0.5} 10,${-long * 0.7}`,
            3.5,
            '#b0507c',
            0.6,
          ),
        },
      ),
    );
  // Painted from back to front. The three upright petals come first, the glow lies over them, and
  // the four spreading petals cover the glow's lower part, so the light seems to come from within.
  // The middle petal is 290 long for an even i and 310 for an odd one, which keeps neighbours from
  // looking identical.
  return (
    leaf(-30, 250, 66) +
    leaf(30, 250, 66) +
    leaf(0, 290 + (i % 2) * 20, 74) +
    glow(0, -90, 130, '#ffe27a', 0.8) +
    leaf(-58, 210, 58) +
    leaf(58, 210, 58) +
    leaf(-84, 170, 44) +
    leaf(84, 170, 44)
  );
};

/**
 * The two lower curves dip to about 20 and meet again at 0,4, which cuts the small notch into the
 * front edge of the leaf.
 */
const lily = () =>
  paint('M-130,0C-110,-22 110,-22 130,0C110,20 20,24 0,4C-20,24 -110,20 -130,0Z', weed, {
    outline: 4,
    outlineColour: outline,
    size: 0.5,
  });

/**
 * The glow must come first and the flame last, otherwise the lotus would be hidden behind the
 * light or the flame behind the petals.
 */
const lamp = () => glow(0, -18, 74, '#ffb04a', 0.7) + place(0, -18, 0, 0.62, lotus()) + oval(0, -14, 7, 11, '#ffe9a0');

/** Light that comes down through the water. */
const rays = () =>
  [140, 640, 1180]
    .map((x, i) => {
      // Transparent at both ends and strongest, at 0.3, a quarter of the way along, so a shaft has
      // no hard edge where it begins or ends.
      const shaft = linear([
        [0, '#bffff4', 0],
        [0.25, '#bffff4', 0.3],
        [1, '#bffff4', 0],
      ]);
      // The shafts grow wider from left to right: 90, 120 and 150 at the top.
      const wide = 90 + i * 30;
      // The gradient's definition has to travel in the same string as the path, because the fill
      // only refers to it. The foot is shifted to the left and is 70 wider than the top: the first
      // shaft spans 140 to 230 above and 10 to 170 at the ground.
      return `${shaft.definition}<path d="M${x},0H${x + wide}L${x + wide - 60},${ground}H${x - 130}Z" fill="${shaft.url}"/>`;
    })
    .join('');

function kelp(seed: number): string {
  // One generator serves all four strands and is asked once for each. Another call to next inside
  // the loop would change the height of every strand after it.
  const next = chance(seed);
  return [-44, -16, 14, 42]
    .map((x, i) => {
      const tall = 210 + next() * 230;
      // Half the width at the foot: 13, 12, 11 and 10, so the strands get thinner to the right.
      const w = 13 - i;
      // Neighbouring strands bend in opposite directions, the first one to the left.
      const side = i % 2 ? 1 : -1;
      // Both edges swing out to side in the lower third and back to the other side above it, which
      // gives the S shape, and they meet in a point 16 off the root. The first strand stands on
      // -57 to -31 and ends at x = -60. The foot reaches 8 below the base line so that it is
      // rooted in the ground.
      return paint(
        `M${x - w},8C${x - w + 34 * side},${-tall * 0.3} ${x - w - 40 * side},${-tall * 0.6} ${x + 16 * side},${-tall}C${x + w - 24 * side},${-tall * 0.6} ${x + w + 44 * side},${-tall * 0.3} ${x + w},8Z`,
        weed,
        { outline: 4, outlineColour: '#0e3048', size: 0.4 },
      );
    })
    .join('');
}

/** The gate of the ancestors. They have not been dry for a hundred years, and complain. */
const sunkenGate = () =>
  [-210, -92, 92, 210]
    .map(x => post(x, 6, -400 - (Math.abs(x) < 100 ? 60 : 0), 15, ['#7fc0c4', '#3f7f90', '#1c465c']))
    .join('') +
  beam(-240, 240, -330, 24, ['#7fc0c4', '#3f7f90', '#1c465c']) +
  place(-152, -396, 0, 1, roof({ eaves: 111, rise: 56, tiles })) +
  place(152, -396, 0, 1, roof({ eaves: 111, rise: 56, tiles })) +
  place(0, -460, 0, 1, roof({ eaves: 151, rise: 70, tiles })) +
  paint('M-70,-440H70V-344H-70Z', ['#2f7f88', '#1c5468', '#103448'], {
    outline: 4.5,
    outlineColour: outline,
    size: 0.5,
    inside: line('M-50,-420H50V-364H-50Z', 4, '#c9c07a', 0.8),
  }) +
  line('M-210,-120C-190,-160 -230,-200 -206,-250M92,-60C110,-110 76,-150 96,-210', 9, '#2a8a84');

/**
 * Three steps of 18 make 54, which is why the hall is raised by 54; change the steps and this
 * offset has to follow. The five tablets inside alternate in height, 92 for the first, third and
 * fifth and 70 for the two between. Each is 32 wide on a spacing of 48, so gaps of 16 let the glow
 * through.
 */
const altar = () =>
  steps(260, 3, 18, ['#7fc0c4', '#3f7f90', '#1c465c']) +
  place(
    0,
    -54,
    0,
    1,
    hall({
      half: 176,
      tall: 170,
      rise: 92,
      tiles,
      columns: 4,
      wall: ['#3f7f90', '#1c5468', '#0e2c44'],
      column: ['#5a9aa0', '#2c6478', '#143c50'],
      inside:
        glow(0, -70, 190, '#6fffe0', 0.6) +
        [-96, -48, 0, 48, 96]
          .map(
            (x, i) =>
              fill(`M${x - 16},0V${-70 - (i % 2 ? 0 : 22)}H${x + 16}V0Z`, '#c9d8b8') +
              line(`M${x},${-60}V-16`, 4, '#3f6a70'),
          )
          .join(''),
    }),
  );

/**
 * The fish is drawn with its head to the left. A negative size mirrors it sideways only, since the
 * height takes the absolute value: -0.9 becomes a scale of -0.9 by 0.9, and the fish swims to the
 * right without turning belly up.
 */
const fish = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    0,
    [size, Math.abs(size)],
    paint('M-44,0C-24,-22 16,-22 36,-4L58,-18V18L36,4C16,22 -24,22 -44,0Z', ['#ffd0a0', '#e07a5a', '#7a3050'], {
      outline: 4,
      outlineColour: outline,
      size: 0.4,
      inside: oval(-26, -4, 4, 4, outline) + line('M-10,-14Q-2,0 -10,14', 3.5, '#7a3050'),
    }),
  );

/** It fell in one night and was too heavy to be carried home. */
function sunkenMoon(): string {
  // As with the shafts of light, the definition is emitted right before the circle that refers to
  // it by url.
  const face = linear([
    [0, '#f4ecc8'],
    [0.5, '#b8b0a8'],
    [1, '#5a648c'],
  ]);
  // Centre and radius of each crater. Nothing clips them to the disc, so each must lie within 290
  // of 0,-70. The one at 70,-270 comes closest to the rim: its far edge is about 242 from the
  // centre.
  const craters: [number, number, number][] = [
    [-110, -220, 44],
    [70, -270, 30],
    [120, -130, 54],
    [-40, -110, 26],
    [-190, -110, 30],
  ];
  // Without a cx the circle is centred on x = 0. It reaches from -360 down to 220, far below its
  // own base line, so the moon looks half sunk instead of resting on the ground.
  return (
    `${face.definition}<circle cy="-70" r="290" fill="${face.url}" fill-opacity=".9"/>` +
    craters.map(([x, y, r]) => oval(x, y, r, r, '#8a8496', 0.5)).join('')
  );
}

/** Somebody tries to get it out in pieces. */
const moonFishers = () =>
  rope('M-130,20L0,-400M130,20L0,-400M-40,20L0,-400M-80,-140H80', '#8a6a94', 9) +
  rope('M0,-390V-250M0,-250L-56,-190M0,-250L56,-190', '#b0a8c8', 3) +
  paint('M-84,-190C-60,-60 60,-60 84,-190C50,-160 -40,-150 -84,-190Z', ['#f4ecc8', '#c8bca8', '#6a7098'], {
    outline: 5,
    outlineColour: outline,
    size: 0.7,
    inside: oval(-20, -130, 14, 12, '#8a8496', 0.5) + oval(34, -140, 10, 9, '#8a8496', 0.5),
  });

/** Posts and a chain, so that nobody takes it. */
const chained = () =>
  [-330, -110, 110, 330].map(x => post(x, 20, -150 - (x % 3) * 10, 11)).join('') +
  rope('M-330,-120Q-220,-50 -110,-120Q0,-50 110,-120Q220,-50 330,-120', '#9aa6d8', 6);

/**
 * The hull's rim sags to exactly -12 in the middle, and the cabin's floor is at -12 too. The cabin
 * is painted after the hull, so its corners overlap the higher rim at the sides and no gap opens.
 * The lantern shares x = 96 with its post and must move with it.
 */
const boat = () =>
  paint('M-130,-30C-80,-6 80,-6 130,-30L104,16H-104Z', dim.wood, {
    outline: 4.5,
    outlineColour: outline,
    size: 0.6,
    inside: line('M-118,-10C-60,6 60,6 118,-10', 4, '#2c2048'),
  }) +
  paint('M-50,-12C-50,-70 50,-70 50,-12Z', ['#a89a9c', '#6e627c', '#3a3456'], {
    outline: 4,
    outlineColour: outline,
    size: 0.5,
    inside: line('M-24,-54V-12M0,-58V-12M24,-54V-12', 3, '#3a3456'),
  }) +
  post(96, -14, -130, 4) +
  place(96, -104, 0, 0.6, lantern());

/**
 * The entries are functions, so a scene is put together only when it is called for.
 */
export const ferryPlaces = {
  // Bridge, piers and boat stand at 40, 34 and 30 above ground and the water begins at 44 above
  // it, so their feet are all below the surface. The reeds follow after the water and stay in
  // front of it.
  241: () =>
    along([[430, 0.98]], 440, bridge, ground - 40) +
    along([[1020, 1]], 220, piers, ground - 34) +
    along([[1270, 1]], 140, boat, ground - 30) +
    shallows('#a8e4ee') +
    along(
      [
        [800, 0.9],
        [1420, 1],
      ],
      60,
      reeds,
      ground - 14,
    ) +
    haze(872, 110, '#a8d4e4', 0.4),
  // The wreck's base line is 70 above ground, higher than the water's edge, but its tilted hull
  // reaches another 70 below that line and so dips in. The chests get a tilt of -10, 8 or -5
  // according to i, repeating after three.
  242: () =>
    along([[440, 0.94]], 410, wreck, ground - 70) +
    along(
      [
        [900, 1],
        [1080, 1.2],
        [1290, 0.9],
      ],
      80,
      dowry,
      ground - 36,
    ) +
    shallows('#e8b0c0', ['#5a5a80', '#2c3458']) +
    along(
      [
        [780, 1],
        [1180, 0.9],
        [1420, 1.1],
      ],
      60,
      reeds,
      ground - 14,
    ) +
    haze(872, 110, '#c8a8c8', 0.4),
  // The large flowers are painted before the small ones, and both before the water, which hides
  // where their petals join. Lilies and lamps come after it and share one base line, so a lamp at
  // 560 sits on the leaf at 560.
  441: () =>
    along(
      [
        [330, 1],
        [1110, 0.86],
      ],
      260,
      greatLotus,
      ground - 40,
    ) +
    along(
      [
        [700, 0.55],
        [1420, 0.6],
      ],
      260,
      greatLotus,
      ground - 46,
    ) +
    shallows('#ffd0b8', ['#5a5a98', '#2c3068']) +
    along(
      [
        [190, 1],
        [560, 1.1],
        [900, 0.9],
        [1290, 1.1],
      ],
      140,
      lily,
      ground - 22,
    ) +
    along(
      [
        [560, 1],
        [640, 0.7],
        [870, 0.9],
        [960, 0.7],
        [1280, 1],
        [90, 0.8],
      ],
      80,
      lamp,
      ground - 22,
    ) +
    haze(872, 110, '#e0a8d0', 0.4),
  // This scene lies under water, so there is no surface and the rays go behind everything else.
  // The kelp seeds are i + 3, which gives each clump its own shape. The fish are placed with
  // absolute coordinates and not from ground; the two on the right have negative sizes and face
  // away from the other three.
  442: () =>
    rays() +
    along([[370, 1]], 270, sunkenGate, ground - 2) +
    along([[1060, 0.95]], 280, altar, ground - 2) +
    along(
      [
        [40, 1],
        [700, 0.95],
        [1380, 1.05],
      ],
      90,
      i => kelp(i + 3),
      ground,
    ) +
    [
      [620, 420, 0.9],
      [700, 470, 0.7],
      [560, 490, 0.65],
      [1330, 380, -0.9],
      [1260, 440, -0.7],
    ]
      .map(([x, y, size]) => fish(x, y, size))
      .join('') +
    haze(860, 200, '#5ad0c8', 0.4),
  // Moon and chain share x = 420. The outer posts stand at 330 to either side while the moon's
  // radius is 290, so the chain encloses it with 40 to spare. The chain has to come after the moon
  // to pass in front of it, and both come before the water that covers their feet.
  443: () =>
    along([[420, 1]], 520, sunkenMoon, ground - 70) +
    along([[420, 1]], 350, chained, ground - 40) +
    along([[1060, 1]], 140, moonFishers, ground - 34) +
    along([[1290, 1]], 140, boat, ground - 30) +
    shallows('#ffeeb4', ['#3a4a70', '#121c40']) +
    along(
      [
        [820, 1.05],
        [1330, 1],
        [1410, 0.9],
      ],
      60,
      reeds,
      ground - 14,
    ) +
    haze(872, 90, '#b8b8d0', 0.3),
};
