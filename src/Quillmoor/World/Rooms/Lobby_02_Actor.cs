namespace Quillmoor;

/// <summary>A lobby with a place for the herald of an event. Both templates have one, since events run all year round.</summary>
public sealed class Lobby_02_Actor : Lobby_01_Actor
{
    private SceneObject? npcObject;

    public void SetNPCPosObject() => npcObject = Owner.FindObject("SpawnEventNpc_01");

    public SceneObject? GetNPCObject() => npcObject;

    protected override void StartChild()
    {
        base.StartChild();
        SetNPCPosObject();
    }
}
