namespace Quillmoor;

public sealed class SummerEventDungeonButton : CollaborationButton
{
    private const string Template = "UI2/EventDungeonButtons/Summer/Summer";

    public static SummerEventDungeonButton Create() => Create<SummerEventDungeonButton>(Template);

    protected override void InitButton() => Show(Game.DungeonTitleNameEventLangSpec.FindByName("Summer"), "menu_umbrella");

    [Layout(Template)]
    private static SceneObject Layout() => Build(new SummerEventDungeonButton());
}
