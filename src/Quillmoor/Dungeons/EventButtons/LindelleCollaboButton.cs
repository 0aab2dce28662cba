namespace Quillmoor;

public sealed class LindelleCollaboButton : CollaborationButton
{
    private const string Template = "UI2/EventDungeonButtons/Lindelle/Lindelle";

    public static LindelleCollaboButton Create() => Create<LindelleCollaboButton>(Template);

    protected override void InitButton() => Show(Game.DungeonTitleNameEventLangSpec.FindByName("Lindelle"), "ui_btn_lindelle_01");

    [Layout(Template)]
    private static SceneObject Layout() => Build(new LindelleCollaboButton());
}
