/*
 * Turns a design into a finished monster mesh. Whole constructs the monster and calls DrawAll,
 * which looks up the species in a table, runs its carving method, and then adds hat, face gear and
 * weapons taken from a person's figure. Carving fills shared state, namely the pivots, the head's
 * middle and size, and the fit matrices, which the borrowing step reads afterwards, so the order
 * matters. The remaining helpers are the tools for carving: they take left-side coordinates for
 * limbs and wings, and degrees on the head for faces.
 */
namespace Quillmoor.Art.Figures;

/// <summary>Carves a monster on the bones of a person. Each kind moves the pivots to its own joints, and borrows hats and weapons.</summary>
internal partial class Monster : FigureKit
{
    protected const uint Throat = 0x7A2444;
    protected const uint Tongue = 0xF0788C;
    /// <summary>
    /// It also serves as the default white of the eyes, in Stare and in Eyeball.
    /// </summary>
    protected const uint Tooth = 0xFFFAF0;

    /// <summary>
    /// Keys must match the species' kind exactly, and an unknown kind throws in DrawAll. The blow
    /// is the kind's own; weapons replace it only for some. The lambdas take the monster as an
    /// argument, so one static table serves all instances.
    /// </summary>
    private static readonly Dictionary<string, (Action<Monster> Carve, Anatomy Anatomy, Blow Blow)> Kinds = new(StringComparer.Ordinal)
    {
        ["slime"] = (me => me.Slime(), Anatomy.Blob, Blow.Pounce),
        ["rat"] = (me => me.Rat(), Anatomy.Stubby, Blow.Pounce),
        ["goblin"] = (me => me.Goblin(), Anatomy.Stubby, Blow.Pound),
        ["spider"] = (me => me.Spider(), Anatomy.Crawler, Blow.Pounce),
        ["bat"] = (me => me.Bat(), Anatomy.Flyer, Blow.Puff),
        ["snail"] = (me => me.Snail(), Anatomy.Creeper, Blow.Pounce),
        ["mole"] = (me => me.Mole(), Anatomy.Stubby, Blow.Dig),
        ["moth"] = (me => me.Moth(), Anatomy.Flyer, Blow.Pounce),
        ["mushroom"] = (me => me.Mushroom(), Anatomy.Stubby, Blow.Puff),
        ["skeleton"] = (me => me.Skeleton(), Anatomy.Person, Blow.Slash),
        ["ghost"] = (me => me.Ghost(), Anatomy.Ghost, Blow.Puff),
        ["golem"] = (me => me.Golem(), Anatomy.Stubby, Blow.Punch),
        ["imp"] = (me => me.Imp(), Anatomy.Winged, Blow.Cast),
        ["mimic"] = (me => me.Mimic(), Anatomy.Chest, Blow.Pounce),
        ["dragon"] = (me => me.Dragon(), Anatomy.Winged, Blow.Swipe),
    };

    protected readonly Design design;
    /// <summary>
    /// Both colours are required: the constructor throws if the species lacks either.
    /// </summary>
    protected readonly uint hide, second;

    /// <summary>From a person's plan to this one, for what is borrowed.</summary>
    protected Matrix4x4 hatFit, faceFit, backFit = Matrix4x4.Identity;

    /// <summary>
    /// It draws nothing, so a derived class can finish its own construction before its overrides
    /// are called from DrawAll.
    /// </summary>
    protected Monster(Design design, bool isFar, bool isClose = false) : base(isFar, isClose)
    {
        this.design = design;
        (hide, second) = (design.Species.Color!.Value, design.Species.Other!.Value);
    }

    public static Monster Whole(Design design, bool isFar)
    {
        Monster monster = new(design, isFar);
        monster.DrawAll();
        return monster;
    }

    protected void DrawAll()
    {
        // most have fewer parts than people, so each may be rounder
        if (IsFar && design.Species.Kind is not ("dragon" or "rat")) Roundness = 16;
        (Action<Monster> carve, Anatomy anatomy, Blow blow) = Kinds[design.Species.Kind!];
        // Carving has to call HeadAt or otherwise set hatFit and faceFit. They start as zero
        // matrices, which would collapse borrowed head gear into a single point.
        carve(this);
        DrawDetails();
        // The word or belongs to the pattern, so this means armed and either Slash or Pound. An
        // armed skeleton or goblin strikes as its weapon demands, while an armed golem still
        // punches.
        bool isArmed = design.Main.Kind is not null, fightsAsPeopleDo = isArmed && blow is Blow.Slash or Blow.Pound;
        bool hasShield = Thing.Of(design.Off) is { IsShield: true };
        Manner = new(anatomy, fightsAsPeopleDo ? Thing.BlowOf(design) : blow, isArmed, hasShield, Trade.None, design.WarmUp);
        // Gear is borrowed in two goes because a hat may be perched or tilted while what sits on
        // the face keeps to faceFit.
        Borrow(Gear(design.Bareheaded()), faceFit);
        Borrow(Gear(design.HatAlone()), WornHat());
        Finish();
    }

    /// <summary>
    /// A hook for derived monsters. It runs after carving, when pivots and head are known, and
    /// before anything is borrowed.
    /// </summary>
    protected virtual void DrawDetails() { }

    protected virtual Person Gear(Design what) => Person.Gear(what, IsFar);

    /// <summary>Fights are seen from above, where a wide brim would hide the face.</summary>
    protected virtual Matrix4x4 WornHat() =>
        Hat.Of(design) is { HasBroadBrim: true } ? hatFit * Matrix4x4.CreateRotationX(-.42f, HeadMiddle) : hatFit;

    /// <summary>
    /// A mark without a colour of its own takes the species' second colour.
    /// </summary>
    protected uint MarkColor => design.Mark.Color ?? second;

    protected bool Shows(string mark) => design.Mark.Kind == mark;

    /// <summary>
    /// Copies a person's gear vertex by vertex and moves each according to its bone. What is held
    /// is only shifted from the person's hand to the monster's, so weapons keep their size. What is
    /// on the head follows headFit and may be stretched. The rest follows backFit, which changes
    /// nothing unless a kind sets it.
    /// </summary>
    private void Borrow(FigureKit gear, Matrix4x4 headFit) => Append(gear, vertex =>
    {
        // The whole part of this coordinate is the bone's index; the cast drops any fraction.
        Bone bone = (Bone)(int)vertex.Coordinate.X;
        Matrix4x4 fit = bone switch
        {
            Bone.Main or Bone.Off => Matrix4x4.CreateTranslation(Pivots[(int)bone] - gear.Pivots[(int)bone]),
            Bone.Head or Bone.Tip or Bone.Eyes or Bone.Mouth => headFit,
            _ => backFit,
        };
        return vertex with { Position = Vector3.Transform(vertex.Position, fit) };
    });

    /// <summary>
    /// Matrices apply from left to right, so a point p becomes (p - from) * scale + to. Thus from
    /// always lands exactly on to, whatever the scale.
    /// </summary>
    private static Matrix4x4 Fit(Vector3 from, Vector3 to, Vector3 scale) =>
        Matrix4x4.CreateTranslation(-from) * Matrix4x4.CreateScale(scale) * Matrix4x4.CreateTranslation(to);

    /// <summary>
    /// A side of 1 leaves the point alone and -1 flips it, so mirroring twice with the same side
    /// gives the point back. Legs relies on that.
    /// </summary>
    protected static Vector3 Mirrored(Vector3 at, int side) => at with { X = at.X * side };

    private void Pivot(Bone bone, float x, float y, float z) => Pivots[(int)bone] = new(x, y, z);

    /// <summary>Where the whole body turns, and how wide it is.</summary>
    private void Frame(float hips, float width, float underside, float backside)
    {
        Pivots[(int)Bone.Root] = Pivots[(int)Bone.Torso] = new(0, hips, 0);
        Width = width;
        Underside = underside;
        Backside = backside;
    }

    /// <summary>Says where faces are painted and hats sit.</summary>
    private void HeadAt(Vector3 middle, Vector3 size, float portrait = 1.45f)
    {
        HeadMiddle = middle;
        HeadSize = size;
        // The head turns near its lower end and the tip near its top. For the golem, with middle
        // 1.27 and half height .22, that is 1.072 and 1.446.
        Pivots[(int)Bone.Head] = middle - new Vector3(0, size.Y * .9f, 0);
        Pivots[(int)Bone.Tip] = middle + new Vector3(0, size.Y * .8f, 0);
        // Both fits start out equal. SmallHat and Perch change hatFit alone, so they must come
        // after this.
        hatFit = faceFit = Fit(UsualHeadMiddle, middle, size / UsualHeadSize);
        Portrait = (middle + new Vector3(0, size.Y * .2f, size.Z * .1f), size.X * portrait);
    }

    /// <summary>A hat too small for the head, perched on top of it. What goes around heads, like a cap, would sink in, and keeps its size.</summary>
    private void SmallHat(float size)
    {
        // their eyes are higher than those of people
        if (HatGoesAround()) hatFit *= Matrix4x4.CreateRotationX(-.2f, HeadMiddle);
        else Perch(size);
    }

    private bool HatGoesAround()
    {
        const float highestRim = .05f;
        // The hat is measured in a person's coordinates, before any fit. One vertex lower than .05
        // above the middle of the usual head is enough to count as going around; a mesh without
        // vertices does not.
        foreach (MeshVertex vertex in Person.Gear(design.HatAlone(), isFar: true).Vertices)
            if (vertex.Position.Y < UsualHeadMiddle.Y + highestRim) return true;
        return false;
    }

    /// <summary>
    /// Replaces hatFit with an even scale that brings the top of the usual head to the top of this
    /// one: the height taken off for size is just what the scaled head adds again.
    /// </summary>
    private void Perch(float size, float forward = 0) =>
        hatFit = Fit(UsualHeadMiddle, HeadMiddle + new Vector3(0, HeadSize.Y - UsualHeadSize.Y * size, forward), new(size));

    private void Skull(uint color)
    {
        Oval(Bone.Head, HeadMiddle, HeadSize, Palette.Dark(color, .08f), 20, 14, Palette.Light(color, .12f));
        BearsFace();
        Covers(Bone.Head, HeadMiddle, HeadSize * .97f);
    }

    /// <summary>Two wide eyes under their brows, and cheeks. Sizes in degrees on the head.</summary>
    protected virtual void Stare(float yaw, float pitch, float size, uint skin, uint white = Tooth, uint pupil = Pupil)
    {
        Pivots[(int)Bone.Eyes] = OnHead(0, pitch);
        // Grumpy wins if both moods are present. An angry brow sits closer to the eye: for pitch 0
        // and size 12 it is at 15.4 degrees instead of 19.4.
        float slant = design.Has("grumpy") ? -5 : design.Has("worried") ? 5 : 0, brow = pitch + size * 1.2f + (slant < 0 ? 1 : 5);
        foreach (int side in Sides)
        {
            // Layers of an eye stand further out one by one, from .006 to .023, so that later ones
            // are not hidden in earlier ones. The dark rim is left out from afar.
            if (!IsFar) Spot(Bone.Eyes.Glowing, yaw * side, pitch, size + 1.3f, size * 1.2f + 1.3f, Pupil, .006f, corners: 18);
            Spot(Bone.Eyes.Glowing, yaw * side, pitch, size, size * 1.2f, Palette.Dark(white, .1f), .011f, corners: 18);
            Spot(Bone.Eyes.Glowing, (yaw - size * .18f) * side, pitch - 1, size * .62f, size * .82f, pupil, .017f,
                below: Palette.Mix(pupil, Palette.Violet, .3f));
            // The last offset is not multiplied by side, so both eyes catch the light on the same
            // side, while the pupils shift towards the nose.
            Spot(Bone.Eyes.Glowing, (yaw - size * .18f) * side + size * .22f, pitch + size * .3f, size * .24f, size * .3f, Palette.White, .023f,
                corners: 8);
            if (design.Has("lashes"))
                Stroke(Bone.Eyes.Glowing, [new((yaw + size * .6f) * side, pitch + size), new((yaw + size * 1.6f) * side, pitch + size * 1.2f)], 5,
                    Pupil);
            Spot(Bone.Head, (yaw + size + 6) * side, pitch - size - 6, 8, 5, Palette.Mix(skin, Palette.Coral, .55f), .005f, corners: 10);
            if (slant == 0 && !design.Has("brows")) continue;
            // The slant lowers the inner end and raises the outer one when negative, which frowns;
            // a positive one does the opposite.
            Vector2[] line = [new((yaw - size) * side, brow + slant), new(yaw * side, brow + 2), new((yaw + size) * side, brow - slant)];
            Stroke(Bone.Head, line, 7, design.Beard.Color ?? Palette.Dark(skin, .75f), .027f);
        }
    }

    /// <summary>An open mouth that grows downwards when it shouts. Fangs hang from the top, or stand up if negative.</summary>
    private void Maw(float pitch, float wide, float high, float fangs = 0)
    {
        // The pivot lies on the upper edge, so stretching the mouth moves only its lower part.
        Pivots[(int)Bone.Mouth] = OnHead(0, pitch + high);
        DrawMouth(pitch, wide, high);
        if (fangs == 0) return;
        (float apart, float length) = Bite(wide, fangs);
        foreach (int side in Sides)
        {
            // The sign picks the edge and the direction together. Pitch -30, width 15, height 5.5
            // and fangs .055 give roots at yaw 9.3 on either side and pitch -26.7, pointing down.
            // Negative fangs start below the middle and point up.
            Vector3 root = OnHead(wide * apart * side, pitch + MathF.Sign(fangs) * high * .6f, .012f);
            Rod(Bone.Head.Satin, root, root + new Vector3(0, -length, .02f), .026f, .008f, Tooth, 6);
        }
    }

    protected virtual void DrawMouth(float pitch, float wide, float high)
    {
        if (design.Has("grumpy") || design.Has("worried"))
            Spot(Bone.Mouth.Glowing, 0, pitch, wide * .85f, high, Throat, .008f, below: Palette.Mix(Throat, Tongue, .5f));
        else Grin(Bone.Mouth.Glowing, pitch + high, wide * 1.15f, high * 2.2f, Throat);
    }

    /// <summary>How far from the middle fangs are, as a part of the mouth, and how long.</summary>
    protected virtual (float Apart, float Length) Bite(float wide, float fangs) => (.62f, fangs);

    /// <summary>An eye that stands out of the head.</summary>
    protected virtual void Eyeball(Vector3 at, float size, float inwards = 0)
    {
        Oval(Bone.Eyes.Satin, at, new(size, size * 1.12f, size * .8f), Tooth, 14, 10);
        // Offsets are multiples of size, so the eye keeps its proportions. The pupil is pushed .62
        // forward to break through the white.
        Oval(Bone.Eyes.Glowing, at + new Vector3(inwards, -.04f, .62f) * size, new Vector3(.56f, .68f, .28f) * size, Pupil, 12, 6);
        Ball(Bone.Eyes.Glowing, at + new Vector3(inwards + .2f, .26f, .84f) * size, size * .17f, Palette.White, 7, 5);
    }

    /// <summary>Both arms, given as the left one.</summary>
    private void Arms(Vector3 shoulder, Vector3 hand, float thick, uint color, uint? paw = null)
    {
        Vector3 elbow = (shoulder + hand) / 2;
        foreach (int side in Sides)
        {
            (Bone upper, Bone lower) = ArmAt(side, shoulder, elbow, hand);
            Rod(upper, Mirrored(shoulder, side), Mirrored(elbow, side), thick, thick * .9f, color);
            Rod(lower, Mirrored(elbow, side), Mirrored(hand, side), thick * .9f, thick * .85f, color);
            // Paws never get smaller than .06: arms of .048 would give .055, and are rounded up to
            // that limit.
            if (paw is { } pawColor) Ball(lower, Mirrored(hand, side), MathF.Max(.06f, thick * 1.15f), pawColor, 9, 6);
        }
    }

    /// <summary>
    /// Takes the left arm and sets three pivots for the asked side, the third being the hand.
    /// Borrow moves weapons and shields there, Main on the right and Off on the left.
    /// </summary>
    private (Bone Upper, Bone Lower) ArmAt(int side, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        (Bone upper, Bone lower, Bone thing) = side > 0 ? (Bone.ArmL, Bone.ForeL, Bone.Off) : (Bone.ArmR, Bone.ForeR, Bone.Main);
        Pivots[(int)upper] = Mirrored(shoulder, side);
        Pivots[(int)lower] = Mirrored(elbow, side);
        Pivots[(int)thing] = Mirrored(hand, side);
        return (upper, lower);
    }

    private (Bone Thigh, Bone Shin) LegAt(int side, Vector3 hip, Vector3 knee)
    {
        (Bone thigh, Bone shin) = side > 0 ? (Bone.LegL, Bone.ShinL) : (Bone.LegR, Bone.ShinR);
        Pivots[(int)thigh] = Mirrored(hip, side);
        Pivots[(int)shin] = Mirrored(knee, side);
        return (thigh, shin);
    }

    private void Legs(float apart, float hips, float thick, uint color, Vector3 foot, uint footColor)
    {
        foreach (int side in Sides)
        {
            // The hip already has its sign, but LegAt expects the left leg, so it is mirrored back
            // before the call.
            Vector3 hip = new(apart * side, hips, 0), knee = hip with { Y = hips * .55f }, ankle = hip with { Y = foot.Y + thick / 2 };
            (Bone thigh, Bone shin) = LegAt(side, Mirrored(hip, side), Mirrored(knee, side));
            Rod(thigh, hip, knee, thick, thick * .9f, color);
            // A shin too short to show is skipped, as the foot covers it. The dragon's knee at
            // .176 and ankle at .165 leave .011, less than half its thickness of .17.
            if (knee.Y - ankle.Y > thick / 2) Rod(shin, knee, ankle, thick * .9f, thick * .85f, color);
            Oval(shin, new(hip.X, foot.Y, foot.Z * .4f), foot, footColor, 10, 6);
        }
    }

    /// <summary>Rods through points, thinning on the way: tails, horns, tentacles.</summary>
    protected virtual void Tube(Mount on, ReadOnlySpan<Vector3> through, float thick, float endThick, uint color, uint? end = null)
    {
        // Fewer than two points draw nothing. Width and colour go by index and not by length:
        // three points give the shares 0 to .5 and .5 to 1, so neighbouring rods match at their
        // joint.
        for (int i = 1; i < through.Length; i++)
        {
            (float from, float to) = ((i - 1f) / (through.Length - 1), (float)i / (through.Length - 1));
            Rod(on, through[i - 1], through[i], float.Lerp(thick, endThick, from), float.Lerp(thick, endThick, to),
                Palette.Mix(color, end ?? color, from), 8, Palette.Mix(color, end ?? color, to));
        }
    }

    /// <summary>A wing of skin between fingers, given as the left one; it is scalloped from each finger's tip to the next.</summary>
    private void Wing(Mount on, int side, Vector3 shoulder, Vector3 wrist, ReadOnlySpan<Vector3> tips, uint skin)
    {
        shoulder = Mirrored(shoulder, side);
        wrist = Mirrored(wrist, side);
        List<Vector3> rim = [];
        Rod(on, shoulder, wrist, .05f, .04f, hide);
        for (int i = 0; i < tips.Length; i++)
        {
            // After the last finger the skin runs to a point just below the shoulder.
            Vector3 tip = Mirrored(tips[i], side), next = i + 1 < tips.Length ? Mirrored(tips[i + 1], side) : shoulder - new Vector3(0, .14f, 0);
            if (i == 0 || !IsFar) Rod(on, wrist, tip, i == 0 ? .04f : .022f, .016f, hide, 6);
            // Between two tips the rim dips a fifth of the way to the wrist, which makes the
            // scallop.
            rim.AddRange([tip, Vector3.Lerp((tip + next) / 2, wrist, .2f)]);
        }

        rim.AddRange([shoulder - new Vector3(0, .14f, 0), shoulder]);
        ShapeCount++;
        // Here Sides stands for the two faces of one skin, which has corners and normals for front
        // and back so that it can be seen from both.
        foreach (int face in Sides)
        {
            Vector3 normal = Vector3.Normalize(new(0, .35f, face));
            int hub = Corner(on, wrist, normal, Palette.Dark(skin, .22f));
            foreach (Vector3 point in rim) Corner(on, point, normal, skin);
            // The rim's corners directly follow the hub, so hub + i is the rim's point i - 1.
            // Mirroring a wing reverses its winding, hence the order depends on whether face and
            // side agree.
            for (int i = 1; i < rim.Count; i++) Triangle(hub, hub + (face == side ? i + 1 : i), hub + (face == side ? i : i + 1));
        }
    }

    protected virtual int DappleCorners => 12;

    /// <summary>Spots all over a ball other than the head; points are (yaw, pitch).</summary>
    private void Dapple(Mount on, Vector3 middle, Vector3 size, float wide, uint color, params ReadOnlySpan<(float Yaw, float Pitch)> places)
    {
        (Vector3 headMiddle, Vector3 headSize) = (HeadMiddle, HeadSize);
        // Spot works on the head's ball, so this ball takes the head's place until the spots are
        // drawn. Without restoring it below, later face parts and hats would land here.
        HeadMiddle = middle;
        HeadSize = size;
        foreach ((float yaw, float pitch) in places)
            Spot(on, yaw, pitch, wide / MathF.Cos(float.DegreesToRadians(pitch)), wide, color, corners: DappleCorners);
        HeadMiddle = headMiddle;
        HeadSize = headSize;
    }
}
