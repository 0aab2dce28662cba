namespace Quillmoor;

/// <summary>The entrance of a line: those who leave slide out, those who come slide in, then the speaker lights up and speaks.</summary>
public sealed partial class UiWinStoryPlayer
{
    private const string UsualAtlas = "UI_Tutorial", SummerAtlas = "UI_SummerEvent";
    private static readonly Vector3 PartnerPortraitSize = new(.9f, .9f, 1);
    private static readonly Color PartnerColor = Color.Of(0x8C8098);

    /// <summary>Those of the next line.</summary>
    private Task portraitsAreMade = Task.CompletedTask;

    /// <summary>Without the mood that may stand behind its number.</summary>
    private static string FigureOf(string portrait) =>
        portrait.Length == 0 || char.IsDigit(portrait[^1]) ? portrait : portrait[..portrait.LastIndexOf('_')];

    private static string PictureName(string? cell) => CommonCalculator.IsEmptyOrNoneString(cell) ? "" : cell!;

    /// <summary>From the start of the first of so many slides, each a beat after the other, to the end of the last.</summary>
    private static float SecondsFor(int slides) => slides == 0 ? 0 : SlideSeconds + Beat * (slides - 1);

    private void Play(StoryScriptSpec line)
    {
        SetReady(false);
        OncePortraitsAreMade(() => SetPortraitAndScript(line));
    }

    /// <summary>
    /// Everything goes on meanwhile, also below another window; a picture that was asked for too early would hold up the frame. One that can't be
    /// made holds up nobody.
    /// </summary>
    private void OncePortraitsAreMade(Action next)
    {
        if (portraitsAreMade.IsCompleted) next();
        else Game.Run(WaitingForPortraits(next));
    }

    private IEnumerator<Wait> WaitingForPortraits(Action next)
    {
        yield return Wait.Until(() => portraitsAreMade.IsCompleted);
        if (!alreadyHidden) next();
    }

    private void SetPortraitAndScript(StoryScriptSpec line)
    {
        tweeners.RemoveAll(tween => tween.IsDone);
        (Sprite Portrait, string Name) left = (LeftPortrait, PictureName(line.LeftPortraitName));
        (Sprite Portrait, string Name) right = (RightPortrait, PictureName(line.RightPortraitName));
        List<(Sprite Portrait, string Name)> sides = line.IsSpeakerOnLeftSide ? [left, right] : [right, left];

        float litAt = ChangePortraits(sides.FindAll(side => FigureOf(side.Portrait.SpriteName) != FigureOf(side.Name))) + Beat;
        Light(sides[0], Color.White, Vector3.One, litAt);
        Light(sides[1], PartnerColor, PartnerPortraitSize, litAt).WhenStarted(() =>
            (sides[0].Portrait.Depth, sides[1].Portrait.Depth) = (SpeakerDepth, PartnerDepth));
        ScriptLabel.Text = Format(Game.StoryScriptLang.FindByName(line.ScriptLangId));
        ScriptLabel.Alpha = 0;
        Start(Tween.Fade(ScriptLabel, 1, Beat, Clock.Real), litAt).WhenStarted(() =>
        {
            NameLabel.Text = Format(Game.HeroNameLangSpec.FindByName(line.HeroNameLangId));
            Plate.Active = SkipButton.Active = true;
        });
        Start(Tween.Fade(ScriptLabel, 1, seconds: 0, Clock.Real), litAt + ReadingSeconds).Then(() => SetReady(true));
        if (scriptIndex + 1 < scripts.Count) PreparePortraits(scripts[scriptIndex + 1]);
    }

    /// <returns>When the last one has arrived.</returns>
    private float ChangePortraits(List<(Sprite Portrait, string Name)> changes)
    {
        int leaving = 0, coming = 0;
        foreach ((Sprite portrait, string name) in changes.Where(side => side.Portrait.SpriteName.Length > 0))
            SlideOut(portrait, Beat * leaving++).Then(() => SetPicture(portrait, name));
        float allGone = SecondsFor(leaving);
        foreach ((Sprite portrait, string name) in changes.Where(side => side.Name.Length > 0))
            Start(Tween.Move(portrait.Owner, Vector3.Zero, SlideSeconds, Clock.Real), allGone + Beat * coming++)
                .WhenStarted(() => SetPicture(portrait, name));
        return allGone + SecondsFor(coming);
    }

    private static string AtlasOf(string portrait) => portrait.Contains("summer", StringComparison.OrdinalIgnoreCase) ? SummerAtlas : UsualAtlas;

    private void PreparePortraits(StoryScriptSpec line)
    {
        string[] names = [PictureName(line.LeftPortraitName), PictureName(line.RightPortraitName)];
        portraitsAreMade = Task.WhenAll(names.Select(name => Atlases.Find(AtlasOf(name))?.Prepare(name) ?? Task.CompletedTask));
    }

    private void SetPicture(Sprite portrait, string name)
    {
        portrait.Atlas = AtlasOf(name);
        portrait.SpriteName = name;
        KeepBelowTopBar(portrait);
        portrait.Color = Color.White;
        portrait.Owner.LocalScale = Vector3.One;
    }

    /// <summary>Where the text box stands high, tall hats get smaller together with who wears them.</summary>
    private void KeepBelowTopBar(Sprite portrait)
    {
        SceneObject stand = portrait.Owner.Parent!;
        float tall = PortraitSize - (Atlases.Find(portrait.Atlas)?.Find(portrait.SpriteName)?.Headroom ?? 0);
        float foot = PanelContents.LocalPosition.Y + stand.LocalPosition.Y;
        stand.LocalScale = new(MathF.Min(1, (TopBarY - foot) / tall));
    }

    private Vector3 OffPosition(Sprite portrait) => new(portrait == LeftPortrait ? -portrait.Width : portrait.Width, 0, 0);

    private Tween SlideOut(Sprite portrait, float at) => Start(Tween.Move(portrait.Owner, OffPosition(portrait), SlideSeconds, Clock.Real), at);

    /// <summary>Whoever stays changes his face with the line.</summary>
    private Tween Light((Sprite Portrait, string Name) side, Color color, Vector3 scale, float at)
    {
        Start(Tween.Paint(side.Portrait, color, Beat, Clock.Real), at).WhenStarted(() => side.Portrait.SpriteName = side.Name);
        return Start(Tween.Scale(side.Portrait.Owner, scale, Beat, Clock.Real), at);
    }

    private static string Format(string text) => MessageFormatter.FormatWithPreDefinedKeyWords(text, Game.PlayerData.AccountData);
}
