/*
 * Gives the summer event its button; the caption is looked up by name in the event title texts,
 * the icon is fixed.
 */
namespace Quillmoor;

public sealed class SummerEventDungeonButton : CollaborationButton
{
    public static SummerEventDungeonButton Create() => Create<SummerEventDungeonButton>(ClientConstants.EventDungoneButtonSummer);

    protected override void InitButton() => Show(Game.DungeonTitleNameEventLangSpec.FindByName("Summer"), "menu_umbrella");

    [Layout(ClientConstants.EventDungoneButtonSummer)]
    private static SceneObject Layout() => Build(new SummerEventDungeonButton());
}
