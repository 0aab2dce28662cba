global using Kestrom.Engine.Time;
global using Orvane.Base.Common.Rules;
global using Orvane.Network.API.Definitions.Exceptions;
global using Orvane.Network.API.Definitions.PacketInfo;
global using Orvane.Network.API.Definitions.Spec;
global using Orvane.Network.API.Definitions.Types;
global using Quillmoor.Server.Players;
global using Quillmoor.Server.Services;
global using JsonSerializer = Kestrom.Engine.Serialize.JsonSerializer;
