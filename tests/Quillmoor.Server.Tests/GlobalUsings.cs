global using Kestrom.Engine.Time;
global using Orvane.Network.API.Definitions.PacketInfo;
global using Orvane.Network.API.Definitions.Types;
global using JsonSerializer = Kestrom.Engine.Serialize.JsonSerializer;
