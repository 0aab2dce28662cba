/*
 * Searches a built piece of the interface for faults and yields a sentence for each, so an empty
 * result means that none was found. Wiring looks at fields, buttons and pictures, hidden ones
 * included; Window starts with Texts and adds Faces, Letters and checks against the whole screen.
 * Places are compared as Areas that OnScreen has brought to screen coordinates, with X and Y at
 * the middle of the area. The checks run while their result is enumerated, so the scene must stand
 * still until then. UseRealFonts has to come before the measuring if the sizes are to be the
 * player's.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.RegularExpressions;
using Hearth.Desktop;
using Quillmoor.Art.Interface;

namespace Quillmoor.Tests;

/// <summary>Says what is wrong with a piece of the interface.</summary>
internal static partial class LayoutCheck
{
    /// <summary>
    /// How far an edge may stick out, or two areas may overlap, before it counts as a fault.
    /// </summary>
    private const float Slack = 1.5f;
    private static readonly Area Screen = new(0, 0, InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight);

    /// <summary>
    /// The letter colours that Letters accepts on paper; a new ink must be added here or its texts
    /// are reported.
    /// </summary>
    private static readonly Color[] PaperInks = [Hue.Ink, Hue.Plum, Hue.Second, Hue.Heading, Hue.Gain, Hue.Loss, Hue.Better];
    /// <summary>
    /// Colours by sprite name, kept for the whole run so that a picture needn't be painted again
    /// for each text on it.
    /// </summary>
    private static readonly ConcurrentDictionary<string, Color> Centres = [];

    private sealed class HostWithFonts : HeadlessHost
    {
        /// <summary>
        /// Static, so hosts made by later calls share it.
        /// </summary>
        private static readonly SkiaText Fonts = new();

        public override IText Text => Fonts;
    }

    /// <summary>Texts are measured from now on as the player sees them.</summary>
    public static void UseRealFonts() =>
        Host.Current = new HostWithFonts { DataFolder = Host.Current.DataFolder, Scheduler = Host.Current.Scheduler };

    /// <summary>Fields that are not set, buttons that do nothing, pictures that nobody paints.</summary>
    public static IEnumerable<string> Wiring(SceneObject made)
    {
        // Inactive parts count too, so a window that is still hidden can be checked.
        foreach (SceneComponent part in made.FindAll<SceneComponent>(inactive: true))
        {
            // Either handler is enough; only a button with neither is reported.
            if (part is Button { Clicked: null, ClickedFor: null }) yield return $"the button {part.Owner.Name} does nothing";
            if (part is Sprite { SpriteName: { Length: > 0 } name } && !GameSprites.Knows(name)) yield return $"nobody paints '{name}'";
            foreach (FieldInfo field in Unset(part)) yield return $"{part.GetType().Name}.{field.Name} is not set";
        }
    }

    /// <summary>Texts that are cut, unfinished, or stick out of the picture on which they stand.</summary>
    public static IEnumerable<string> Texts(SceneObject made)
    {
        foreach (Label label in Shown(made))
        {
            if (label.IsCut) yield return $"'{label.Text}' is cut";
            if (label.Text.Contains('{')) yield return $"'{label.Text}' is not filled in";
            // Four to ten digits in a row are a fault: 1234 is reported, while 999 and 1,234 pass.
            if (LongNumber().IsMatch(label.Text)) yield return $"'{label.Text}' doesn't part its thousands";
            Area text = Extent(label);
            // A text without a frame, such as one in a scrolling list with no picture in between,
            // is not held to any edge.
            if (FrameOf(label, text) is { } frame && !Holds(OnScreen(frame, frame.Bounds), text))
                yield return $"'{label.Text}' sticks out of {frame.Owner.Name}";
        }
    }

    /// <summary>The same for a window at rest, which must also fit the screen, keep its texts apart, and let a finger reach each button.</summary>
    public static IEnumerable<string> Window(SceneObject made)
    {
        foreach (string fault in Texts(made)) yield return fault;
        // A piece without an object called Wood is not measured against the screen.
        if (made.FindObject("Wood")?.Get<Widget>() is { } board && !Holds(Screen, OnScreen(board, board.Bounds))) yield return "it leaves the screen";
        foreach (string fault in Faces(made).Concat(Letters(made)).Concat(TouchCheck.StrayTaps(made))) yield return fault;
        foreach (ConditionChecker checker in made.FindAll<ConditionChecker>(inactive: true))
            if (checker.Owner.FindAbove<IConditionCheckTarget>() is null) yield return $"nothing waits for the conditions of {checker.Owner.Name}";
        foreach (Button button in made.FindAll<Button>().Where(MarksItselfAlone))
            yield return $"{button.Owner.Name} shows in its own way that it is chosen: see Kit.Choice";
        // Scrolling texts are left out, so the pairs below are formed among those with a fixed
        // place.
        List<Label> labels = [.. Shown(made).Where(label => !Scrolls(label))];
        // Each pair is compared once: with three labels these are 0 and 1, 0 and 2, 1 and 2.
        foreach ((int index, Label one) in labels.Index())
            foreach (Label other in labels.Skip(index + 1).Where(other => Overlap(Extent(one), Extent(other))))
                yield return $"'{one.Text}' lies on '{other.Text}'";
        foreach (Button button in made.FindAll<Button>().Where(button => !Scrolls(button)))
        {
            // The button needs a TouchBox on its own object, or this line throws.
            Vector2 middle = OnScreen(button, button.Owner.Get<TouchBox>()!.Area).Middle;
            // The comparison with true also reports a button when nothing at all answers at its
            // middle.
            if (Touch.ObjectAt(middle)?.IsBelow(button.Owner) != true) yield return $"the button {button.Owner.Name} is covered";
            // Either a text or an icon is enough, and a button without a Caption is not judged
            // here.
            if (button.Owner.Find<Caption>() is { Label.Text: "", Icon.SpriteName: "" }) yield return $"the button {button.Owner.Name} is blank";
        }
    }

    /// <summary>Whatever covers the eyes or the mouth of a hero on a card. Frames and veils are as large as the card, and no marks.</summary>
    public static IEnumerable<string> Faces(SceneObject made)
    {
        List<Widget> widgets = [.. made.FindAll<Widget>().Where(widget => widget is { Enabled: true, FinalAlpha: > 0 })];
        foreach (StandardIconHandler card in made.FindAll<StandardIconHandler>())
        {
            // Cards without a hero, or with an actor of another type, have no face to keep free.
            if (card.HeroIconControl is not { TargetHeroData.HeroSpec: { ActorType: ActorType.Hero } hero, MainFaceIconTexture: var face }) continue;
            Area whole = OnScreen(face, face.Bounds);
            ScrollView? list = card.Owner.FindAbove<ScrollView>();
            // The widgets come from back to front, so those after the face are painted over it. If
            // the face itself can't be seen, SkipWhile uses up the list and nothing is reported.
            foreach (Widget mark in widgets.SkipWhile(widget => widget != face).Skip(1))
            {
                // A label counts with its letters alone, as its box may be far larger than the
                // text.
                Area place = mark is Label label ? Extent(label) : OnScreen(mark, mark.Bounds);
                // A mark must show something, be too small to hold the whole face, and share the
                // card's scroll view, or like it have none. With the slack, a veil 98 wide still
                // holds a face 100 wide and so is no mark.
                bool isMark = mark is not (Label { Text.Length: 0 } or Sprite { SpriteName.Length: 0 }) && !Holds(place, whole)
                    && mark.Owner.FindAbove<ScrollView>() == list;
                if (isMark && StandardIconHandler.Face.Any(part => Overlap(OnScreen(card, part), place)))
                    yield return $"{mark.Owner.Name} covers the face of {hero.UniqueName}";
            }
        }
    }

    /// <summary>Letters on paper that have an outline, or a colour that nobody can read there.</summary>
    public static IEnumerable<string> Letters(SceneObject made)
    {
        List<Widget> widgets = [.. made.FindAll<Widget>().Where(widget => widget is { Enabled: true, FinalAlpha: > .5f })];
        foreach ((int place, Widget widget) in widgets.Index())
        {
            if (widget is not Label { Text.Length: > 0 } label) continue;
            Area text = Extent(label);
            // Of the widgets behind the label, the last that can be its ground decides. If that
            // one is no sprite or no paper, the label is not judged, even if paper lies further
            // back.
            if (widgets.Take(place).LastOrDefault(under => IsGroundOf(under, text)) is not Sprite ground || !IsPaper(ground)) continue;
            // The outline comes first, so a label with both faults is reported once.
            if (label.Outline > 0) yield return $"'{label.Text}' has an outline on paper";
            else if (label.LetterColors.Any(color => !PaperInks.Contains(color))) yield return $"'{label.Text}' is no ink for paper";
        }
    }

    /// <summary>Texts that reach behind a picture of another layer.</summary>
    public static IEnumerable<string> Behind(Sprite picture, SceneObject made) =>
        Shown(made).Where(label => Overlap(Extent(label), OnScreen(picture, picture.Bounds)))
            .Select(label => $"'{label.Text}' reaches behind {picture.Owner.Name}");

    /// <summary>An amount: no colour, no name or veiled id with digits, and shorter than the number of an error.</summary>
    [GeneratedRegex(@"(?<![\w#•.,[])[1-9]\d{3,9}(?![\w\]])")]
    private static partial Regex LongNumber();

    /// <summary>
    /// A sprite that is see-through at its centre, such as a bare frame, is no ground, and neither
    /// is another label. The test for the text's middle applies to every case of the switch.
    /// </summary>
    private static bool IsGroundOf(Widget under, Area text) => under switch
    {
        Sprite { SpriteName: var name } => name.Length > 0 && CentreOf(name).A > .9f,
        UITexture { Texture: null } or Label => false,
        _ => true,
    } && OnScreen(under, under.Bounds).Contains(text.Middle);

    /// <summary>A surface of the kit. Icons may be as light, and so is the tab that is joined to its sheet.</summary>
    private static bool IsPaper(Sprite ground) => GameSprites.Paint(ground.SpriteName).Cuts != default && ground.Owner.FindAbove<LayerTab>() is null
        && CentreOf(ground.SpriteName) * ground.Color is { R: > .95f, G: > .84f, B: > .68f };

    /// <summary>
    /// A sprite is judged by its middle pixel, at four bytes a pixel: in a picture of 10 by 6 that
    /// is pixel 3 * 10 + 5 = 35, at byte 140. Threads that ask at once may both paint it, but one
    /// result is kept.
    /// </summary>
    private static Color CentreOf(string sprite) => Centres.GetOrAdd(sprite, name =>
    {
        Picture picture = GameSprites.Picture(name, 1);
        ReadOnlySpan<byte> middle = picture.Pixels.AsSpan((picture.Height / 2 * picture.Width + picture.Width / 2) * 4, 4);
        return new(middle[0] / 255f, middle[1] / 255f, middle[2] / 255f, middle[3] / 255f);
    });

    /// <summary>
    /// Looks at the sprite on the button's own object, not at those of its children.
    /// </summary>
    private static bool MarksItselfAlone(Button button) => button.Owner.Get<Sprite>() is { Atlas: "" } ground
        && ground.SpriteName is ClientConstants.HighlightedButtonSpriteName or ClientConstants.HighlightedSmallButtonSpriteName;

    private static IEnumerable<Label> Shown(SceneObject made) =>
        made.FindAll<Label>().Where(label => label is { Enabled: true, Text.Length: > 0, FinalAlpha: > 0 });

    private static bool Scrolls(SceneComponent part) => part.Owner.FindAbove<ScrollView>() is not null;

    /// <summary>The nearest picture above a text that lies under its middle; in the end the sheet of its window.</summary>
    private static Sprite? FrameOf(Label label, Area text)
    {
        // The search starts above the label and ends without a frame at the first scroll view.
        for (SceneObject? at = label.Owner.Parent; at is not null && at.Get<ScrollView>() is null; at = at.Parent)
        {
            // A sign is asked for its sheet before its own sprite is looked at, and the text need
            // not lie on that sheet, so one beside it is reported.
            if (at.Get<HangingSign>() is not null) return at.FindObject("Sheet")!.Get<Sprite>();
            // A picture that doesn't lie under the text's middle is passed over, and the search
            // goes on upwards.
            if (at.Get<Sprite>() is { SpriteName.Length: > 0 } sprite && OnScreen(sprite, sprite.Bounds).Contains(text.Middle)) return sprite;
        }

        return null;
    }

    /// <summary>
    /// The area of the letters, not of the label's box. The pivot says to which side they keep: in
    /// a box 100 wide, a text of 40 has 30 to spare on either side, and a SideX of -1 moves it by
    /// those 30 to the left edge.
    /// </summary>
    internal static Area Extent(Label label)
    {
        (Area room, Vector2 size) = (label.Bounds, label.TextSize);
        Vector2 shift = (room.Size - size) / 2 * new Vector2(label.Pivot.SideX(), label.Pivot.SideY());
        return OnScreen(label, new(room.X + shift.X, room.Y + shift.Y, size.X, size.Y));
    }

    internal static Area OnScreen(SceneComponent part, Area area)
    {
        Matrix3x2 place = InterfaceRoot.PlaceOf(part.Owner);
        // Two opposite corners are moved and then sorted, because a mirrored part would swap left
        // and right.
        Vector2 one = Vector2.Transform(new(area.Left, area.Bottom), place), other = Vector2.Transform(new(area.Right, area.Top), place);
        return Area.Between(Vector2.Min(one, other), Vector2.Max(one, other));
    }

    /// <summary>
    /// Doubled distances spare the halving of sizes. For two areas 100 wide, a shift of 1.5 gives
    /// 103 &lt;= 103 and passes, while a shift of 2 gives 104 and fails.
    /// </summary>
    private static bool Holds(Area outer, Area inner) =>
        MathF.Abs(inner.X - outer.X) * 2 + inner.Width <= outer.Width + Slack * 2
        && MathF.Abs(inner.Y - outer.Y) * 2 + inner.Height <= outer.Height + Slack * 2;

    /// <summary>
    /// They must overlap by more than the slack in both directions. Two areas 10 wide with centres
    /// 9 apart give 18 &lt; 17, so they count as apart; at 8 it is 16 &lt; 17, and they overlap.
    /// </summary>
    private static bool Overlap(Area one, Area other) =>
        MathF.Abs(one.X - other.X) * 2 < one.Width + other.Width - Slack * 2
        && MathF.Abs(one.Y - other.Y) * 2 < one.Height + other.Height - Slack * 2;

    /// <summary>Public fields for parts of the layout.</summary>
    public static IEnumerable<FieldInfo> PartsOf(SceneComponent part) =>
        part.GetType().Assembly != typeof(Layouts).Assembly ? [] : part.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => typeof(SceneComponent).IsAssignableFrom(field.FieldType) || field.FieldType == typeof(SceneObject));

    /// <summary>Those that are not declared to be left out at will.</summary>
    private static IEnumerable<FieldInfo> Unset(SceneComponent part)
    {
        // Reads the annotations of the fields: one declared with a question mark may stay null,
        // and one without any annotation is not reported either. PartsOf yields nothing for types
        // outside the assembly of Layouts, so those are left alone.
        NullabilityInfoContext nullability = new();
        return PartsOf(part).Where(field => field.GetValue(part) is null && nullability.Create(field).ReadState == NullabilityState.NotNull);
    }
}
