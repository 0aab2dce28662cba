/*
 * Doors, line and sign all work as in InnRoomActor, unchanged.
 */
namespace Quillmoor;

public sealed class Restaurant_01_Actor : InnRoomActor;
