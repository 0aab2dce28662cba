namespace Quillmoor.Art.Figures;

/// <summary>How somebody carries himself while he speaks: trunk, head and both hands, by mood, character and what he holds.</summary>
/// <param name="Held">What is in the left hand, which a scene has in its middle, or nothing.</param>
internal sealed record Bearing(Vector3 Torso, Vector3 Head, float Shoulders, Gesture Left, Gesture Right, Piece Held)
{
    /// <summary>What the right hand does beside a thing in the left. Those that are added at the end of a line also appear without one.</summary>
    private static readonly Dictionary<Mood, Gesture[]> Free = new()
    {
        [Mood.Calm] = [Gesture.Hip, Gesture.Belly, Gesture.Heart],
        [Mood.Glad] = [Gesture.Wave, Gesture.Welcome, Gesture.Heart],
        [Mood.Cross] = [Gesture.Shake, Gesture.Shake, Gesture.Hip],
        [Mood.Sad] = [Gesture.Cheek, Gesture.Heart, Gesture.Hang],
        [Mood.Startled] = [Gesture.Stop, Gesture.Stop, Gesture.Heart],
        [Mood.Wry] = [Gesture.Shrug, Gesture.Hip, Gesture.Chin],
    };

    /// <summary>Left and right of those who hold nothing.</summary>
    private static readonly Dictionary<Mood, (Gesture Left, Gesture Right)[]> Both = new()
    {
        [Mood.Calm] = [(Gesture.Belly, Gesture.Hip), (Gesture.Heart, Gesture.Hang), (Gesture.Hip, Gesture.Hang)],
        [Mood.Glad] = [(Gesture.Wave, Gesture.Hip), (Gesture.Shrug, Gesture.Welcome), (Gesture.Clasp, Gesture.Clasp)],
        [Mood.Cross] = [(Gesture.PointOut, Gesture.Hip), (Gesture.FoldUnder, Gesture.FoldOver), (Gesture.Shake, Gesture.Hip)],
        [Mood.Sad] = [(Gesture.Clasp, Gesture.Clasp), (Gesture.Cheek, Gesture.Belly), (Gesture.Heart, Gesture.Hang)],
        [Mood.Startled] = [(Gesture.Stop, Gesture.Stop), (Gesture.Cheek, Gesture.Cheek), (Gesture.Stop, Gesture.Heart)],
        [Mood.Wry] = [(Gesture.Chin, Gesture.Belly), (Gesture.Shrug, Gesture.Shrug), (Gesture.Shrug, Gesture.Hip)],
    };

    private static readonly (Gesture Left, Gesture Right) Folded = (Gesture.FoldUnder, Gesture.FoldOver);

    private static readonly Dictionary<Carry, Dictionary<Mood, Gesture>> Carried = new()
    {
        [Carry.Upright] = With(Gesture.Show, Gesture.Raise, Gesture.Brandish, Gesture.Lower, Gesture.Brandish),
        [Carry.Shouldered] = With(Gesture.Shoulder, Gesture.Shoulder, Gesture.Heft, Gesture.Shoulder, Gesture.Shoulder),
        [Carry.Planted] = With(Gesture.Plant, Gesture.Plant, Gesture.Lean, Gesture.Lean, Gesture.Plant),
        [Carry.Hanging] = With(Gesture.Dangle, Gesture.DangleHigh, Gesture.DangleHigh, Gesture.DangleLow, Gesture.DangleHigh),
        [Carry.Hugged] = With(Gesture.Hug, Gesture.Hug, Gesture.Hug, Gesture.Hug, Gesture.Hug),
    };

    /// <summary>So many gestures each mood has had from the start.</summary>
    private const int Shared = 3;

    public Stance Stance => new() { Torso = Torso, Head = Head };

    /// <param name="added">Gestures behind those of the mood's line.</param>
    public static Bearing Of(Design design, Mood mood, params ReadOnlySpan<Gesture> added)
    {
        (Vector3 torso, Vector3 head, float shoulders) = mood switch
        {
            Mood.Glad => (new Vector3(-7, 3, -4), new Vector3(-10, 2, -6), .01f),
            Mood.Cross => (new(13, 6, 0), new(-11, 2, -2), .035f),
            Mood.Sad => (new(12, -3, 3), new(-1, -5, -12), -.045f),
            Mood.Startled => (new(-13, -3, 4), new(-1, 3, -6), .05f),
            Mood.Wry => (new(-2, -9, -5), new(-4, 12, 12), 0),
            _ => (new(0, 0, 0), new Vector3(-9, 0, 3), 0f),
        };
        // one shows his left shoulder, another his right, and heads lean to both sides
        int character = (int)(Palette.Hash(design.Name) / 32 % 1024), turned = character / 3 % 5 * 5 - 10;
        torso += new Vector3(design.Build switch { "old" => 4, "brawny" or "giant" => -3, _ => 0 }, turned, 0);
        head += new Vector3(design.Build == "old" ? -3 : 0, -.7f * turned, 0);
        if (character % 2 == 0 && mood is Mood.Calm or Mood.Sad) head.Z = -head.Z;
        Hat? hat = Hat.Of(design);
        Piece held = IsShown(design.Token, mood) ? design.Token : design.Main.Kind is not null ? design.Main : design.Off;
        Thing? thing = Thing.Of(held) is { IsShield: false } one ? one : null;
        bool isChestTaken = thing is { Carry: Carry.Hugged };
        Gesture[] gestures = [.. Free[mood], .. added];
        int habit = HabitOf(design.Name, mood, gestures, gesture => FreeHand(gesture) == gesture);
        if (thing is null)
        {
            (Gesture left, Gesture right) = habit < Shared ? Both[mood][habit] : (Gesture.Hip, gestures[habit]);
            if (left.IsAtCheek && HidesCheeks(design)) (left, right) = Both[mood][0];
            // whoever waves with that hand gives it room
            if (left == Gesture.Wave) head.Z = -head.Z;
            if (habit < Shared && design.Build is "brawny" or "giant" && mood is Mood.Calm or Mood.Wry) (left, right) = Folded;
            return new(torso, head, shoulders, left, right, default);
        }

        Gesture carrying = Carried[thing.Carry][mood], free = FreeHand(gestures[habit]);
        // a hammer would stand where a horn grows
        if (carrying == Gesture.Heft && hat is { HasHorns: true }) carrying = Gesture.Shoulder;
        // the only brim that a hand can hold on to
        if (mood == Mood.Startled && hat is { HasBroadBrim: true }) free = Gesture.Brim;
        return new(torso, head, shoulders, carrying, free, held);

        // a hugged thing is where the other hand would rest
        Gesture FreeHand(Gesture gesture) =>
            Suited(isChestTaken && gesture.From == Anchor.Body ? Free[mood][0] : gesture, design, isChestTaken);
    }

    /// <summary>
    /// Names share out the first gestures of a mood. Each one more takes up its part of those whom it suits, and the others go on with what they did.
    /// </summary>
    private static int HabitOf(string name, Mood mood, Gesture[] gestures, Predicate<Gesture> suits)
    {
        int habit = (int)(Palette.Hash(name + mood) % Shared);
        for (int added = Shared; added < gestures.Length; added++)
            if (Palette.Hash($"{name} {mood} {added}") % (added + 1) == 0 && suits(gestures[added])) habit = added;
        return habit;
    }

    private static bool IsShown(Piece token, Mood mood) => Thing.Of(token) is { } thing && (!thing.IsPocketed || mood is Mood.Glad or Mood.Wry);

    /// <summary>The gesture, or another one where hair, a beard or a towel would swallow the hand.</summary>
    private static Gesture Suited(Gesture free, Design design, bool isChestTaken)
    {
        if (free.IsAtChin && Beard.Of(design) is { IsFull: true }) free = Gesture.Shrug;
        if (free.IsRaised && Hairdo.Of(design) is { IsLoose: true }) free = Gesture.Welcome;
        if (free.IsAtCheek && HidesCheeks(design)) free = isChestTaken ? Gesture.Hang : Gesture.Heart;
        if (free == Gesture.Heart && Beard.Of(design) is { IsLong: true }) free = Gesture.Belly;
        return free.From == Anchor.Body && free != Gesture.Hip && design.Has("towel") ? Gesture.Hang : free;
    }

    private static bool HidesCheeks(Design design) => Beard.Of(design) is { IsFull: true } || Hairdo.Of(design) is { IsLoose: true };

    private static Dictionary<Mood, Gesture> With(Gesture calm, Gesture glad, Gesture cross, Gesture sad, Gesture startled) => new()
    {
        [Mood.Calm] = calm,
        [Mood.Glad] = glad,
        [Mood.Cross] = cross,
        [Mood.Sad] = sad,
        [Mood.Startled] = startled,
        [Mood.Wry] = calm,
    };
}
