using System.Diagnostics.CodeAnalysis;

namespace Quillmoor;

/// <summary>Shows the numbers and words of a fight, on the screen that the player looks at and on no other.</summary>
public sealed class DamageTextManager : SceneComponent
{
    /// <summary>The critical word belongs close to its number.</summary>
    private const float CriticalWordDrop = .5f;

    private readonly List<ScreenType> hidedDamageTextScreen = [];
    private readonly TemplatePool pool = new();

    public enum TextType { Normal, Heal, LifeDrained, Critical, KillPoint }

    public static DamageTextManager Manager => Game.GlobalObjects.DamageTextManager;

    internal DamageTextSpacing Spacing { get; } = new();

    private static ScreenType CurrentScreen => MainUiConnector.Instance.CurrentView;

    private static ViewBase CurrentView => MainViewTargetGroupController.Instance!.GetView(CurrentScreen);

    public void CreateDamageText(HeroData? hero, int value, TextType type)
    {
        if (IsSeen(hero)) ShowDamage(hero, value, type, type == TextType.Critical ? DamageNum.CriticalSize : 1, sideStep: 0);
    }

    /// <summary>
    /// What comes bit by bit stands small beside the body, so that the blows over it can be read: losses on its right, healing on its left.
    /// </summary>
    public void CreateTickText(HeroData? hero, int value, TextType type)
    {
        if (!IsSeen(hero)) return;
        float side = hero.Actor!.HeroActorSpec.BodyRadius + DamageNum.TickDistance;
        ShowDamage(hero, value, type, DamageNum.TickSize, type == TextType.Heal ? -side : side);
    }

    /// <summary>Points that a kill has earned.</summary>
    public void CreatePointText(HeroData? hero, int value)
    {
        if (!IsSeen(hero)) return;
        DamageNum number = pool.Take<DamageNum>(ClientConstants.PrefabLocationDamageNum, CurrentView.Floating);
        number.SetPoint(value);
        number.Size = 1;
        number.SideStep = 0;
        number.deltaY = DamageNum.Height;
        Show(number, hero, "Point", extraDepth: 1);
    }

    public void CreateText(HeroData? hero, DamageText.Type type)
    {
        if (!IsSeen(hero)) return;

        // Said once at a time. Many blows at once would else pile it up over their numbers.
        hero.DamageTexts.Find(text => text is DamageText other && other.Kind == type)?.Remove();
        DamageText word = pool.Take<DamageText>(ClientConstants.PrefabLocationDamageText, CurrentView.Floating);
        word.SetWord(type, hero.FoeType == ActorFoeType.Friend);
        word.deltaY = DamageText.Height - (type == DamageText.Type.TextCritical ? CriticalWordDrop : 0);
        Show(word, hero, type.ToString());
    }

    /// <summary>The names of skills are not shown.</summary>
    public void CreateSkillText(HeroData hero, SkillSpec skill) { }

    /// <summary>For a cut-scene: texts are still made, but switched off.</summary>
    public void HideNewGeneratedDamageText(ScreenType screen)
    {
        if (!hidedDamageTextScreen.Contains(screen)) hidedDamageTextScreen.Add(screen);
    }

    public void ShowNewGeneratedDamageText(ScreenType screen) => hidedDamageTextScreen.Remove(screen);

    internal void Release(DamageTextBase text)
    {
        Spacing.Remove(text);
        pool.Release(text);
    }

    private static bool IsSeen([NotNullWhen(true)] HeroData? hero) =>
        hero?.Actor is { ContainingLevel: { } level } body && body.Exists() && ScreenTypeProcedure.GetScreenType(level) == CurrentScreen;

    private static char ColorLetter(TextType type, bool isOverFriend) => type switch
    {
        TextType.Heal or TextType.LifeDrained => 'g',
        TextType.Normal or TextType.Critical when isOverFriend => 'r',
        TextType.Critical => 'y',
        _ => 'w',
    };

    private void ShowDamage(HeroData hero, int value, TextType type, float size, float sideStep)
    {
        DamageNum number = pool.Take<DamageNum>(ClientConstants.PrefabLocationDamageNum, CurrentView.Floating);
        number.SetDamage(value, ColorLetter(type, hero.FoeType == ActorFoeType.Friend));
        number.Size = size;
        number.SideStep = sideStep;
        number.deltaY = sideStep == 0 ? DamageNum.Height : DamageNum.TickHeight;
        Show(number, hero, "Dmg", heading: type == TextType.Critical ? hero.DamageTexts.Find(IsCriticalWord) : null);
    }

    private static bool IsCriticalWord(DamageTextBase text) => text is DamageText { Kind: DamageText.Type.TextCritical };

    private void Show(DamageTextBase text, HeroData hero, string kind, int extraDepth = 0, DamageTextBase? heading = null)
    {
        text.Owner.Name = $"{kind}-#{hero.InstanceID}";
        text.SetDepth(CurrentView.Texture.Depth + extraDepth);
        text.SetEnabled(!hidedDamageTextScreen.Contains(CurrentScreen));
        text.Begin(hero, heading);
    }
}
