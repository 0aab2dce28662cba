/*
 * Gives the Lindelle collaboration its button; the caption is looked up by name in the event title
 * texts, the icon is fixed.
 */
namespace Quillmoor;

public sealed class LindelleCollaboButton : CollaborationButton
{
    public static LindelleCollaboButton Create() => Create<LindelleCollaboButton>(ClientConstants.EventDungoneButtonLindelle);

    protected override void InitButton() => Show(Game.DungeonTitleNameEventLangSpec.FindByName("Lindelle"), "ui_btn_lindelle_01");

    [Layout(ClientConstants.EventDungoneButtonLindelle)]
    private static SceneObject Layout() => Build(new LindelleCollaboButton());
}
