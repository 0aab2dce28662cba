namespace Hearth;

public static partial class Touch
{
    private static List<InputEvent> coming = [], told = [];

    private enum Kind
    {
        Press,
        Move,
        Release,
        Wheel,
        Text,
        Key,
    }

    private readonly record struct InputEvent(Kind Kind, Vector2 At = default, int Finger = 0, float Steps = 0, string Text = "", Key Key = default);

    /// <summary>
    /// Frames that follow each other at once, this one included, because a picture took long. The movements of that time are spread over them:
    /// told together, they would look like those of a hand that is many times as fast.
    /// </summary>
    public static int FramesAtOnce { get; set; } = 1;

    public static void Press(Vector2 at, int finger = 0) => coming.Add(new(Kind.Press, at, finger));

    /// <summary>Also tells where a mouse is whose button is not pressed.</summary>
    public static void Move(Vector2 at, int finger = 0)
    {
        InputEvent next = new(Kind.Move, at, finger);
        if (coming.Count > 0 && coming[^1] is { Kind: Kind.Move } last && last.Finger == finger) coming[^1] = next;
        else coming.Add(next);
    }

    public static void Release(Vector2 at, int finger = 0) => coming.Add(new(Kind.Release, at, finger));

    /// <param name="at">Where the mouse is.</param>
    /// <param name="steps">Notches, up is positive.</param>
    public static void Wheel(Vector2 at, float steps) => coming.Add(new(Kind.Wheel, at, Steps: steps));

    /// <summary>Committed text of any script.</summary>
    public static void Type(string text) => coming.Add(new(Kind.Text, Text: text));

    public static void Press(Key key) => coming.Add(new(Kind.Key, Key: key));

    internal static void Deliver()
    {
        WentDown = WentUp = false;
        if (coming.Count == 0) return;
        (coming, told) = (told, coming);
        for (int i = 0; i < told.Count; i++)
        {
            InputEvent one = told[i];
            if (FramesAtOnce > 1 && one.Kind == Kind.Move && Find(one.Finger) is { } finger)
            {
                coming.AddRange(told[i..]);
                i = told.Count;
                one = one with { At = Vector2.Lerp(finger.At, one.At, 1f / FramesAtOnce) };
            }

            try { Dispatch(one); }
            catch (Exception error) { Log.Exception(error); }
        }

        told.Clear();
    }

    internal static void Reset()
    {
        coming.Clear();
        Down.Clear();
        hovered = tapped = null;
        tappedTime = double.NegativeInfinity;
        Back = null;
        InputField.Reset();
        WentDown = WentUp = false;
        Position = default;
        FramesAtOnce = 1;
    }

    private static void Dispatch(InputEvent one)
    {
        if (one.Kind <= Kind.Wheel) Position = one.At;
        switch (one.Kind)
        {
            case Kind.Press: Begin(one.Finger, one.At); break;
            case Kind.Move: Follow(one.Finger, one.At); break;
            case Kind.Release: End(one.Finger, one.At); break;
            case Kind.Wheel: Scroll(one.At, one.Steps); break;
            case Kind.Text: (InputField.Focused ?? InputField.FocusOpenOne())?.Type(one.Text); break;
            case Kind.Key when InputField.Focused is { } field: field.Press(one.Key); break;
            case Kind.Key when one.Key == Key.Back: Back?.Invoke(); break;
        }
    }
}
