global using Orvane.Base.Common.Constant;
global using Orvane.Base.Common.Spec;
global using Orvane.Network.API.Definitions.ItemGen;
global using Orvane.Network.API.Definitions.PacketInfo;
global using Orvane.Network.API.Definitions.Spec;
global using Orvane.Network.API.Definitions.Types;
